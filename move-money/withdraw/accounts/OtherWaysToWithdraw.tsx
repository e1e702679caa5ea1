import { getTestId, HighlightText } from '@tolvar/common-kit';
import { LOCALES, t } from '../../locales/keys';
import { moveMoneyConfig } from '../../model/links';
import { useWebSiteDialog } from './useWebSiteDialog';

const baseId = 'other-ways-to-withdraw';

function useOtherWaysToWithdraw() {
  const onOpenOtherWaysModal = useWebSiteDialog({
    parentId: getTestId({ baseId, id: 'other-ways-dialog' }),
    title: t(LOCALES.withdraw.dialog.continueInBrowser),
    body: t(LOCALES.withdraw.dialog.goToBrowserToWithdraw),
    url: moveMoneyConfig.otherWaysToWithdraw,
    event: 'Withdrawal Other Method Clicked',
  });
  return { onOpenOtherWaysModal };
}

export function OtherWaysToWithdraw() {
  const { onOpenOtherWaysModal } = useOtherWaysToWithdraw();
  return (
    <HighlightText
      variant="BodyS"
      mb={12}
      highlightConfig={{
        text: t(LOCALES.moveMoneyOptions.options.withdrawMoney.highlightOtherWays),
        props: { onPress: onOpenOtherWaysModal },
      }}
      testID={getTestId({ baseId, id: 'open-browser' })}
    >
      {t(LOCALES.moveMoneyOptions.options.withdrawMoney.withdrawWithOtherWays)}
    </HighlightText>
  );
}
