import { Box, getTestIdProps, TypographyBox } from '@tolvar/common-kit';
import { Icon } from '@tolvar/design-system';
import { LOCALES, t } from '../../locales/keys';

const { noOrdersTitle, noOrdersDescription } = LOCALES.screens.orders;
const centred = { textAlign: 'center' } as const;

export function NoOrders({ parentId }: { parentId: string }) {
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
