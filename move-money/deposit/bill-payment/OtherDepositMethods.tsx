import { Box, getTestId, IconButton, TypographyBox, useInAppBrowser } from '@tolvar/common-kit';
import { useTypedTranslation } from '../../locales/useTypedTranslation';
import { moveMoneyConfig } from '../../model/links';

const { interac, preAuthorized, transferAccount, other } = moveMoneyConfig.otherWaysToDeposit;

function useOtherDepositMethods() {
  const { t } = useTypedTranslation();
  const { promptInAppBrowser } = useInAppBrowser();
  return {
    t,
    methods: [
      { id: 'interac', label: t('billPayment.otherMethodsModal.interac'), url: interac },
      {
        id: 'pre-authorized',
        label: t('billPayment.otherMethodsModal.preAuthorized'),
        url: preAuthorized,
      },
      {
        id: 'transferAccount',
        label: t('billPayment.otherMethodsModal.transferAccount'),
        url: transferAccount,
      },
      {
        id: 'other',
        label: t('billPayment.otherMethodsModal.other.label'),
        url: other,
        lines: [
          t('billPayment.otherMethodsModal.other.cheque'),
          t('billPayment.otherMethodsModal.other.moneyOrder'),
          t('billPayment.otherMethodsModal.other.stockCertificate'),
        ],
      },
    ],
    onOpenLink: (url: string) => () => void promptInAppBrowser(url),
  };
}

/** Ways of depositing that lie on the firm's web site. */
export function OtherDepositMethods() {
  const { t, methods, onOpenLink } = useOtherDepositMethods();
  return (
    <Box gap={8}>
      <TypographyBox variant="BodyM">
        {t('billPayment.otherMethodsModal.description')}
      </TypographyBox>
      {methods.map(({ id, label, url, lines }) => (
        <Box key={id}>
          <Box flexDirection="row" alignItems="center">
            <TypographyBox variant="Cta1" flex={1}>
              {label}
            </TypographyBox>
            <IconButton
              iconName="launch"
              accessibilityLabel={label}
              onPress={onOpenLink(url)}
              testID={getTestId({ baseId: 'other-deposit-methods', id })}
            />
          </Box>
          {lines?.map((line) => (
            <TypographyBox key={line} variant="BodyS">{`•  ${line}`}</TypographyBox>
          ))}
        </Box>
      ))}
    </Box>
  );
}
