import { Box, TypographyBox } from '@tolvar/common-kit';
import { Link } from '@tolvar/design-system';
import { bubbleHeaderMargin } from '../../components/bubbles/spacing';
import { LOCALES, t } from '../../locales/keys';

type SectionTitleProps = {
  title: string;
  /** Absent while there is nothing more to see. */
  onSeeAll?: () => void;
  testIDs: { TITLE: string; SEE_ALL: string };
};

export function SectionTitle({ title, onSeeAll, testIDs }: SectionTitleProps) {
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      px={bubbleHeaderMargin}
      py={8}
    >
      <TypographyBox variant="Cta1" role="heading" testID={testIDs.TITLE}>
        {title}
      </TypographyBox>
      {onSeeAll && (
        <Link textSize="small" textTypeStyle="SemiBold" onPress={onSeeAll} testID={testIDs.SEE_ALL}>
          {t(LOCALES.screens.documents.seeAll)}
        </Link>
      )}
    </Box>
  );
}
