import { FormFrame, type FormFrameProps } from '@tolvar/common-kit/forms';
import type { ComponentType } from 'react';
import { useLogScreenNameAnalytics } from '../analytics';
import { OaaGenericErrorGate } from '../feedback';
import { OaaHeader, type OaaHeaderProps } from '../header';
import { useRouteNameTestId } from '../hooks';
import { LOCALES, t } from '../locales/keys';

export type OaaBoxProps = FormFrameProps & {
  /** Short text of the header bar, shown once the large title has scrolled away. */
  header?: string;
  HeaderComponent?: ComponentType<OaaHeaderProps>;
  onGoBack?: () => void;
  hasBackButton?: boolean;
  hasMenuButton?: boolean;
  showHeaderProgress?: boolean;
};

/** The frame of every question. */
export function OaaBox({
  header = '',
  HeaderComponent = OaaHeader,
  onGoBack,
  hasBackButton = true,
  hasMenuButton = true,
  showHeaderProgress,
  ...props
}: OaaBoxProps) {
  const routeTestId = useRouteNameTestId();
  useLogScreenNameAnalytics();
  return (
    <FormFrame
      {...props}
      idPrefix={routeTestId}
      texts={{ next: t(LOCALES.common.next), saving: t(LOCALES.common.saving) }}
      ErrorGate={OaaGenericErrorGate}
      renderHeader={(headerVisible) => (
        <HeaderComponent
          parentTestId={routeTestId}
          onGoBack={onGoBack}
          hasBackButton={hasBackButton}
          hasMenuButton={hasMenuButton}
          header={header}
          headerVisible={headerVisible}
          showProgress={showHeaderProgress}
        />
      )}
    />
  );
}
