import { Box, getTestIdProps, TypographyBox } from '@tolvar/common-kit';
import { Icon } from '@tolvar/design-system';
import { LOCALES } from '../../locales/keys';
import { useIATranslation } from '../../locales/useIATranslation';

const { noOrdersTitle, noOrdersDescription } = LOCALES.screens.orders;
const centred = { textAlign: 'center' } as const;

export function NoOrders({ parentId }: { parentId: string }) {
  const { t } = useIATranslation();
  const label = getTestIdProps({ parentId, baseId: 'no-orders', id: 'label' });
  return (
    <Box alignItems="center" px={24} pt={56}>
      <Icon name="largeListing" size={24} />
      <TypographyBox variant="Cta2" mt={12} style={centred} {...label}>
        {t(noOrdersTitle)}
      </TypographyBox>
      <TypographyBox variant="BodyS" mt={8} style={centred} {...label}>
        {t(noOrdersDescription)}
      </TypographyBox>
    </Box>
  );
}
