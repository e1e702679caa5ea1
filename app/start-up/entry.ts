import './preload';
import { registerRootComponent } from 'expo';
import { App } from './App';

declare const location: { pathname: string } | undefined;

// Left out of every release: the bundler drops what only a development build runs.
if (__DEV__ && typeof location === 'object' && location.pathname === '/gallery') {
  import('@tolvar/design-system/gallery/Gallery').then(({ Gallery }) =>
    registerRootComponent(Gallery),
  );
} else {
  registerRootComponent(App);
}
