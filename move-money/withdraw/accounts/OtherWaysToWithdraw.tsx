import { getTestId, HighlightText } from '@tolvar/common-kit';
import { useTypedTranslation } from '../../locales/useTypedTranslation';
import { moveMoneyConfig } from '../../model/links';
import { useWebSiteDialog } from './useWebSiteDialog';

const baseId = 'other-ways-to-withdraw';

function useOtherWaysToWithdraw() {
  const { t } = useTypedTranslation();
  const onOpenOtherWaysModal = useWebSiteDialog({
    parentId: getTestId({ baseId, id: 'other-ways-dialog' }),
    title: t('withdraw.dialog.continueInBrowser'),
    body: t('withdraw.dialog.goToBrowserToWithdraw'),
    url: moveMoneyConfig.otherWaysToWithdraw,
    event: 'Withdrawal Other Method Clicked',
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
