import { MessageBox } from '@tolvar/design-system';
import { SETTINGS, t } from '../../locales/keys';

/** Stands under the setting that the client wanted to change, where it would cover nothing. */
export const NotSaved = () => (
  <MessageBox
    type="error"
    iconName="errorOutline"
    content={t(SETTINGS.screens.notSaved)}
    accessibilityRole="alert"
    style={{ margin: 24, marginBottom: 0 }}
  />
);
