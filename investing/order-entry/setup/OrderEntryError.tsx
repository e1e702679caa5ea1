import {
  callPhoneNumber,
  getFormatedPhoneNumber,
  HighlightText,
  useAppTheme,
} from '@tolvar/common-kit';
import {
  isFrozenAccountPlatformStatus,
  localeAccountDetailTypePath,
} from '@tolvar/common-kit/accounts';
import { selectAccount } from '../../accounts/store/selectors';
import { MessageBox } from '../../components/kit/MessageBox';
import { LOCALES, t, textOf } from '../../locales/keys';
import { INVESTING_LINKS } from '../../model/links';
import { useAppSelector } from '../../store/hooks';

const baseId = 'order-entry-error-component';
export const ORDER_ENTRY_ERROR_ID = { HIGHLIGHTED_ERROR: `${baseId}-highlighted-error` } as const;

export function useOrderEntryError({ accountUuid }: { accountUuid?: string }) {
  const account = useAppSelector(selectAccount(accountUuid));
  const phoneNumber = `${getFormatedPhoneNumber(INVESTING_LINKS.supportPhoneNumber)}.`;
  const isFrozenMessage = !!account && isFrozenAccountPlatformStatus(account);
  const detailType = account?.accountDetailType ?? '';
  const type = textOf(localeAccountDetailTypePath, detailType, detailType);
  return {
    isFrozenMessage,
    errorText: isFrozenMessage
      ? t(LOCALES.orderEntry.errors.frozenAccount, {
          account: `#${account.number ?? ''} - ${type}`,
          phoneNumber,
        })
      : t(LOCALES.common.error.pleaseTryAgain),
    highlightConfig: {
      text: phoneNumber,
      props: {
        onPress: () =>
          void callPhoneNumber(INVESTING_LINKS.supportPhoneNumber).catch(() => undefined),
      },
    },
  };
}

/** Why no order can be placed in the account. */
export function OrderEntryError({ accountUuid }: { accountUuid?: string }) {
  const { red } = useAppTheme().colors;
  const { isFrozenMessage, errorText, highlightConfig } = useOrderEntryError({ accountUuid });
  return (
    <MessageBox
      type="error"
      iconName="errorOutline"
      verticalPaddingVariant="large"
      mb={16}
      testID={baseId}
    >
      <HighlightText
        variant="BodyS"
        color={isFrozenMessage ? red.lvl5 : undefined}
        disabled={!isFrozenMessage}
        highlightConfig={highlightConfig}
        testID={ORDER_ENTRY_ERROR_ID.HIGHLIGHTED_ERROR}
      >
        {errorText}
      </HighlightText>
    </MessageBox>
  );
}
