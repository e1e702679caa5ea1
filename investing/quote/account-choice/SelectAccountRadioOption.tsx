import {
  getTestIdProps,
  type RadioOptionMeta,
  TypographyBox,
  useAppTheme,
} from '@tolvar/common-kit';
import { getAccountLabelStatus } from '@tolvar/common-kit/accounts';
import { memo } from 'react';
import type { AccountDto } from '../../accounts/model/options';
import { AccountStatusLabel } from '../../accounts/names/accountStatus';
import { useAccountNameLabels } from '../../accounts/names/FormattedAccountName';

const baseId = 'select-account-radio-button-option';

export const SELECT_ACCOUNT_RADIO_OPTION_ID = {
  ACCOUNT_STATUS_LABEL: 'selected-account-radio-option-account-status-label',
} as const;

type SelectAccountRadioOptionProps = {
  option: { account: AccountDto; footer?: string; parentId: string; disabled?: boolean };
  meta: Pick<RadioOptionMeta, 'index'>;
};

export const SelectAccountRadioOption = memo(function SelectAccountRadioOption({
  option: { account, footer, parentId, disabled },
  meta: { index },
}: SelectAccountRadioOptionProps) {
  const { grey } = useAppTheme().colors;
  const [label, subLabel] = useAccountNameLabels(account);
  const color = disabled ? grey.lvl4 : grey.lvl7;
  const idOf = (part: string) => getTestIdProps({ parentId, baseId, id: `${index}-${part}` });
  return (
    <>
      <TypographyBox variant="Cta2" color={color} {...idOf('title')}>
        {label}
      </TypographyBox>
      {!!subLabel && (
        <TypographyBox variant="Note" color={color} numberOfLines={1} mt={4} {...idOf('sub-title')}>
          {subLabel}
        </TypographyBox>
      )}
      <AccountStatusLabel
        status={getAccountLabelStatus(account)}
        isHighlighted
        topOffset={4}
        testID={`${SELECT_ACCOUNT_RADIO_OPTION_ID.ACCOUNT_STATUS_LABEL}-${index}`}
      />
      {!!footer && (
        <TypographyBox variant="Note" color={color} mt={16} mb={16} {...idOf('footer')}>
          {footer}
        </TypographyBox>
      )}
    </>
  );
});
