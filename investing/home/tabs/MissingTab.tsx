import { Box } from '@tolvar/common-kit';
import { Button } from '@tolvar/design-system';
import { IconText } from '../../home-tabs/list/IconText';
import { LOCALES, t } from '../../locales/keys';

/** In place of a tab whose code could not be fetched. */
export function MissingTab({ onTryAgain }: { onTryAgain: () => void }) {
  return (
    <Box alignItems="center" py={40}>
      <IconText icon="infoOutline" text={t(LOCALES.common.error.charts)} textID="missing-tab" />
      <Button
        title={t(LOCALES.common.tryAgain)}
        variant="Secondary"
        widthSize="padding"
        onPress={onTryAgain}
        style={{ marginTop: 24 }}
        testID="missing-tab-try-again"
      />
    </Box>
  );
}
