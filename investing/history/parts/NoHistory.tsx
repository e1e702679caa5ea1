import { Box, getTestIdProps, TypographyBox } from '@tolvar/common-kit';
import { Icon } from '@tolvar/design-system';
import { LOCALES, t } from '../../locales/keys';

export function NoHistory({ parentId }: { parentId?: string }) {
  return (
    <Box alignItems="center" px={24} mt={56}>
      <Icon name="history" size={24} />
      <TypographyBox
        mt={12}
        textAlign="center"
        {...getTestIdProps({ parentId, baseId: 'no-history', id: 'label' })}
      >
        {t(LOCALES.screens.history.noTransactions)}
      </TypographyBox>
    </Box>
  );
}
