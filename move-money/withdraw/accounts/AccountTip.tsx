import {
  BottomSheet,
  type BottomSheetRef,
  Box,
  getTestId,
  HighlightText,
  useMount,
  useSafeBoxInsets,
} from '@tolvar/common-kit';
import { type Account, accountDetailType } from '@tolvar/common-kit/accounts';
import { Button, Typography } from '@tolvar/design-system';
import { useCallback, useRef } from 'react';
import { MoveMoneyManualGaTrackingScreenName } from '../../analytics/screenNames';
import { useMoveMoneyAnalytics } from '../../analytics/useMoveMoneyAnalytics';
import { LOCALES, t } from '../../locales/keys';

const TIPS = new Map<string | undefined, 'rrsp' | 'margin' | 'resp' | 'tfsa'>([
  [accountDetailType.RRSP, 'rrsp'],
  [accountDetailType.Margin, 'margin'],
  [accountDetailType.RESP, 'resp'],
  [accountDetailType.TFSA, 'tfsa'],
]);

const tipId = 'account-tip';

function useAccountTip(account: Account | null) {
  const taxDetailsRef = useRef<BottomSheetRef>(null);
  const tip = TIPS.get(account?.accountDetailType);
  return {
    taxDetailsRef,
    description: tip ? t(LOCALES.withdraw.accountTip[tip]) : '',
    withLearnMore: account?.accountDetailType === accountDetailType.RRSP,
    onViewTaxDetails: useCallback(() => taxDetailsRef.current?.open(), []),
    onCloseTaxDetails: useCallback(() => taxDetailsRef.current?.close(), []),
  };
}

type AccountTipProps = { parentId: string; account: Account | null };

/** What a withdrawal from this kind of account means for the client's taxes. */
export function AccountTip({ parentId, account }: AccountTipProps) {
  const tip = useAccountTip(account);
  const { description } = tip;
  if (!description) return null;
  const learnMore = t(LOCALES.common.learnMore);
  return (
    <Box mt={8}>
      <HighlightText
        variant="Note"
        highlightConfig={{ text: learnMore, props: { onPress: tip.onViewTaxDetails } }}
        testID={getTestId({ parentId, baseId: tipId, id: 'tax-details' })}
      >
        {`${description} ${tip.withLearnMore ? learnMore : ''}`}
      </HighlightText>
      <BottomSheet
        ref={tip.taxDetailsRef}
        headerTitle={t(LOCALES.modals.taxDetails.title)}
        headerRight={<Box />}
      >
        <TaxDetails
          parentId={getTestId({ parentId, baseId: tipId })}
          onClose={tip.onCloseTaxDetails}
        />
      </BottomSheet>
    </Box>
  );
}

const AMOUNTS = [
  LOCALES.modals.taxDetails.amounts1,
  LOCALES.modals.taxDetails.amounts2,
  LOCALES.modals.taxDetails.amounts3,
] as const;

function useTaxDetails() {
  const { bottom } = useSafeBoxInsets(16);
  const { onLogMoveMoneyScreenView } = useMoveMoneyAnalytics();
  useMount(() => onLogMoveMoneyScreenView(MoveMoneyManualGaTrackingScreenName.TaxDetails));
  return { bottom };
}

function TaxDetails({ parentId, onClose }: { parentId?: string; onClose: () => void }) {
  const { bottom } = useTaxDetails();
  const idOf = (id: string, index?: number) =>
    getTestId({ parentId, baseId: 'tax-details', id, index });
  return (
    <Box px={24} pb={bottom} gap={12}>
      <Typography variant="BodyM" testID={idOf('calculated-based-on')}>
        {t(LOCALES.modals.taxDetails.taxCalculatedBasedOn)}
      </Typography>
      {AMOUNTS.map((amount, index) => (
        <Box key={amount} flexDirection="row" gap={8}>
          <Typography variant="BodyM" testID={idOf('dot', index)}>
            •
          </Typography>
          <Typography variant="BodyM" style={{ flexShrink: 1 }} testID={idOf('title', index)}>
            {t(amount)}
          </Typography>
        </Box>
      ))}
      <Typography variant="BodyM" testID={idOf('no-residence')}>
        {t(LOCALES.modals.taxDetails.noResidenceRate)}
      </Typography>
      <Button
        title={t(LOCALES.common.ok)}
        variant="Secondary"
        onPress={onClose}
        testID={idOf('edit-request')}
      />
    </Box>
  );
}
