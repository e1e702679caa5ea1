import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Gallery } from './Gallery';

// `#button` opens that page alone, `#button/dark` in the dark.
const [page, theme] = location.hash.slice(1).split('/');

registerRootComponent(() => createElement(Gallery, { page, isDark: theme === 'dark' }));
