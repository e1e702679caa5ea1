import { useTheme } from '@tolvar/common-kit/shell-context';
import { Toast } from '@tolvar/design-system';
import { type Ref, useImperativeHandle, useState } from 'react';
import { LOCALES, t } from '../translations/keys';

const texts = LOCALES.menu.settings.pushNotification;

export type ErrorToastHandle = { open: () => void };

export function ErrorToast({ ref, testID }: { ref: Ref<ErrorToastHandle>; testID: string }) {
  const { red } = useTheme().colors;
  const [isVisible, setIsVisible] = useState(false);
  useImperativeHandle(ref, () => ({ open: () => setIsVisible(true) }), []);
  return (
    <Toast
      isVisible={isVisible}
      autoDismiss
      showToastOnBottom
      onDismiss={() => setIsVisible(false)}
      message={t(texts.updateError)}
      iconName="errorOutline"
      backgroundColor={red.lvl2}
      textAndIconColor={red.lvl7}
      testingIDs={{ message: `${testID}-error-toast` }}
    />
  );
}
