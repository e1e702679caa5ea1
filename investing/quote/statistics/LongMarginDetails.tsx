import { Box, TypographyBox, useInAppBrowser } from '@tolvar/common-kit';
import { Link } from '@tolvar/design-system';
import { LOCALES, t } from '../../locales/keys';
import { INVESTING_LINKS } from '../../model/links';

export const KEY_STATISTICS_LONG_MR_DETAILS = {
  CALCULATION_TITLE: 'key-statistics-long-mr-calculation-title',
  CALCULATION_DESCRIPTION: 'key-statistics-long-mr-calculation-description',
  EXAMPLE_TITLE: 'key-statistics-long-mr-example-title',
  EXAMPLE_DESCRIPTION: 'key-statistics-long-mr-example-description',
  LEARN_MORE: 'key-statistics-long-mr-learn-more',
} as const;

const { calculation, example, learnMoreLongMR } =
  LOCALES.education.hints.keyStatistic.longMR.moreInfo;

/** How the part of a purchase that can't be borrowed is worked out. */
export function LongMarginDetails() {
  const { openInAppBrowser } = useInAppBrowser();
  const ids = KEY_STATISTICS_LONG_MR_DETAILS;
  return (
    <Box ml={44} mt={16}>
      <TypographyBox fontStyle="italic" mb={8} testID={ids.CALCULATION_TITLE}>
        {t(calculation.title)}
      </TypographyBox>
      <TypographyBox mb={16} testID={ids.CALCULATION_DESCRIPTION}>
        {t(calculation.description)}
      </TypographyBox>
      <TypographyBox fontStyle="italic" mb={8} testID={ids.EXAMPLE_TITLE}>
        {t(example.title)}
      </TypographyBox>
      <TypographyBox ml={16} mb={16} testID={ids.EXAMPLE_DESCRIPTION}>
        {t(example.description)}
      </TypographyBox>
      <Link
        onPress={() => openInAppBrowser(INVESTING_LINKS.learnMoreAboutMarginAccount)}
        testID={ids.LEARN_MORE}
      >
        {t(learnMoreLongMR)}
      </Link>
    </Box>
  );
}
