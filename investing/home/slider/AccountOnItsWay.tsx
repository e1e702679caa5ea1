import { TypographyBox } from '@tolvar/common-kit';
import { Bubble } from '../../components/bubbles/Bubble';
import { LOCALES } from '../../locales/keys';
import { useIATranslation } from '../../locales/useIATranslation';

/** The page of an account that isn't open yet. The header tells which one it is. */
export function AccountOnItsWay({ parentId }: { parentId: string }) {
  const { t } = useIATranslation();
  return (
    <Bubble>
      <TypographyBox testID={parentId}>{t(LOCALES.screens.home.notOpenYet)}</TypographyBox>
    </Bubble>
  );
}
