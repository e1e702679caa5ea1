import {
  PreventNavigationBackAction,
  ProgressLoading,
  type ProgressLoadingProps,
} from '@tolvar/common-kit';
import { useEffect } from 'react';
import { OaaManualGaTrackingScreenName, useInvestingOaaAnalytic } from '../analytics';
import { useOaaApplicationContext } from '../application/context';
import { LOCALES, t } from '../locales/keys';

export const LOADING_BOX_ID = {
  CONTAINER: 'loading-container',
  TITLE: 'loading-title',
  SUB_TITLE: 'loading-sub-title',
} as const;

/** Covers the screen, and keeps the client on it. */
export function OaaLoading(props: ProgressLoadingProps) {
  useOaaLoading(props);
  return (
    <PreventNavigationBackAction>
      <ProgressLoading
        {...props}
        subTitle={props.subTitle || t(LOCALES.loading.subTitle)}
        testID={LOADING_BOX_ID.CONTAINER}
      />
    </PreventNavigationBackAction>
  );
}

function useOaaLoading({ progress }: Pick<ProgressLoadingProps, 'progress'>) {
  const { isFetchAccountsDone } = useOaaApplicationContext();
  const { onLogOaaScreenView } = useInvestingOaaAnalytic();

  // biome-ignore lint/correctness/useExhaustiveDependencies: one view for each time it is shown.
  useEffect(() => {
    if (!isFetchAccountsDone) return;
    const { UploadProgress, SaveProgress } = OaaManualGaTrackingScreenName;
    onLogOaaScreenView(progress === undefined ? SaveProgress : UploadProgress);
  }, [isFetchAccountsDone]);
}
