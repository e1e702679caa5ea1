import { getTestId, HighlightText, useDialog, useInAppBrowserV2 } from '@tolvar/common-kit';
import { useAmplitude } from '../../hooks';
import { useTypedTranslation } from '../../locales/useTypedTranslation';
import { moveMoneyConfig } from '../../model/links';

const baseId = 'other-ways-to-withdraw';

function useOtherWaysToWithdraw() {
  const { t } = useTypedTranslation();
  const { openDialog, closeDialog } = useDialog();
  const { promptInAppBrowser } = useInAppBrowserV2();
  const { onTrack } = useAmplitude();
  const onOpenOtherWaysModal = () =>
    openDialog({
      parentId: getTestId({ baseId, id: 'other-ways-dialog' }),
      title: t('withdraw.dialog.continueInBrowser'),
      body: t('withdraw.dialog.goToBrowserToWithdraw'),
      buttons: [
        { label: t('common.cancel'), onPress: closeDialog },
        {
          label: t('common.openBrowser'),
          onPress: () => {
            promptInAppBrowser(moveMoneyConfig.otherWaysToWithdraw, false);
            onTrack('Withdrawal Other Method Clicked');
          },
        },
      ],
    });
  return { t, onOpenOtherWaysModal };
}

export function OtherWaysToWithdraw() {
  const { t, onOpenOtherWaysModal } = useOtherWaysToWithdraw();
  return (
    <HighlightText
      variant="BodyS"
      mb={12}
      highlightConfig={{
        text: t('moveMoneyOptions.options.withdrawMoney.highlightOtherWays'),
        props: { onPress: onOpenOtherWaysModal },
      }}
      testID={getTestId({ baseId, id: 'open-browser' })}
    >
      {t('moveMoneyOptions.options.withdrawMoney.withdrawWithOtherWays')}
    </HighlightText>
  );
}
