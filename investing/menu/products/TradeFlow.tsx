import {
  Box,
  getTestId,
  HighlightText,
  TypographyBox,
  useAppTheme,
  useInAppBrowser,
} from '@tolvar/common-kit';
import { LOCALES, t } from '../../locales/keys';
import { INVESTING_LINKS } from '../../model/links';
import type { ProductFlow } from './productData';
import { TextWithControls } from './TextWithControls';

const baseId = 'trade-flow';

type TradeFlowProps = { flow: ProductFlow; title: string; parentId: string };

/** How a product is bought, step by step. */
export function TradeFlow({ flow, title, parentId }: TradeFlowProps) {
  const { green, textSecondary } = useAppTheme().colors;
  const { openInAppBrowser } = useInAppBrowser();
  const learnMore = flow.subDescription?.link;
  return (
    <>
      {!!learnMore?.label && (
        <HighlightText
          variant="BodyS"
          mt={16}
          testID={getTestId({ parentId, baseId, id: 'learning-hub' })}
          highlightConfig={{
            text: learnMore.highlightLabel ?? '',
            props: {
              color: green.lvl5,
              role: 'link',
              onPress: () => openInAppBrowser(learnMore.url || INVESTING_LINKS.brimvelHome),
            },
          }}
        >
          {learnMore.label}
        </HighlightText>
      )}
      <TypographyBox
        variant="Overline"
        color={textSecondary}
        mt={32}
        mb={16}
        testID={getTestId({ parentId, baseId, id: 'question' })}
      >
        {t(LOCALES.investmentProducts.products.titleQuestion, { action: title })}
      </TypographyBox>
      {flow.options.map((step, index) => (
        <Box key={step.title} flexDirection="row" mb={24}>
          <Box width={32}>
            <TypographyBox
              variant="Cta1"
              testID={getTestId({ parentId, baseId, index, id: 'number' })}
            >
              {index + 1}
            </TypographyBox>
          </Box>
          <Box flex={1}>
            <TypographyBox
              variant="Cta2"
              mb={4}
              testID={getTestId({ parentId, baseId, index, id: 'title' })}
            >
              {step.title}
            </TypographyBox>
            <TextWithControls
              {...step.description}
              parentId={getTestId({ parentId, baseId, index })}
            />
          </Box>
        </Box>
      ))}
    </>
  );
}
