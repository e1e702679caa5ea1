import { TypographyBox } from '@tolvar/common-kit';
import { LOCALES } from '../../locales/keys';
import { useIATranslation } from '../../locales/useIATranslation';

export function BalancesCashEducation(_props: { parentId?: string }) {
  const { t } = useIATranslation();
  return (
    <TypographyBox variant="BodyS">
      {t(LOCALES.education.hints.accountBalances.cash.description)}
    </TypographyBox>
  );
}
