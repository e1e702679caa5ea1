import { type BottomSheetRef, Box, useBottomSheet } from '@tolvar/common-kit';
import { Divider, Link } from '@tolvar/design-system';
import { useRef } from 'react';
import { OaaManualGaTrackingScreenName, useInvestingOaaAnalytic } from '../../analytics';
import { CheckBoxField } from '../../fields';
import { LOCALES, t } from '../../locales/keys';
import { RuleToken } from '../../model';
import { RestrictionsDrawer } from './RestrictionsDrawer';

type Props = {
  /** For the checkbox as well as for its link. */
  testID: string;
};

/** Asks whether there are investments that the client isn't allowed to own. */
export function RestrictionsForm({ testID }: Props) {
  const drawerRef = useRef<BottomSheetRef>(null);
  const { onClose } = useBottomSheet();
  const { onLogOaaEvent, onLogOaaScreenView } = useInvestingOaaAnalytic();
  const onLearnMore = () => {
    onLogOaaScreenView(OaaManualGaTrackingScreenName.InvestingRestrictionsLearnMore);
    onLogOaaEvent('link_click_inapp', { link_text: 'Learn more' });
    drawerRef.current?.open();
  };
  return (
    <Box mb={24}>
      <Divider variant="NormalLine" />
      <Box mt={16}>
        <CheckBoxField
          name={RuleToken.InvestmentRestrictions}
          label={t(LOCALES.portfolioQuestionnaire.portfolioTypeQuestionnaire.checkBoxLabel)}
          testID={testID}
        />
      </Box>
      <Box ml={36} mt={8} alignItems="flex-start">
        <Link onPress={onLearnMore} testID={testID}>
          {t(LOCALES.common.learnMore)}
        </Link>
      </Box>
      <RestrictionsDrawer ref={drawerRef} onClose={() => void onClose()} />
    </Box>
  );
}
