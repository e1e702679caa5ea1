import { Box, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { type ReactNode, useState } from 'react';
import { LOCALES, t } from '../locales/keys';
export const DISCLAIMER_MIN_NUMBER_OF_LINES = 3;
/** No limit. */
export const DISCLAIMER_MAX_NUMBER_OF_LINES = 0;

type DisclaimerProps = {
  title: string;
  text: string;
  expandable?: boolean;
  px?: number;
  testIds: { TITLE: string; TEXT: string; LINK: string };
  onToggleAnalytics?: (opened: boolean) => void;
  /** Shown while it is open. */
  children?: ReactNode;
};

function useDisclaimer({
  expandable,
  onToggleAnalytics,
}: Pick<DisclaimerProps, 'expandable' | 'onToggleAnalytics'>) {
  const [isOpen, setOpen] = useState(!expandable);
  const toggle = () => {
    setOpen(!isOpen);
    onToggleAnalytics?.(!isOpen);
  };
  const numberOfLines = isOpen ? DISCLAIMER_MAX_NUMBER_OF_LINES : DISCLAIMER_MIN_NUMBER_OF_LINES;
  return { numberOfLines, isOpen, toggle };
}

export function Disclaimer({
  title,
  text,
  expandable = true,
  px = 24,
  testIds,
  onToggleAnalytics,
  children,
}: DisclaimerProps) {
  const { green } = useAppTheme().colors;
  const { numberOfLines, isOpen, toggle } = useDisclaimer({ expandable, onToggleAnalytics });
  const { seeAll, readLess } = LOCALES.common.disclaimer;
  return (
    <Box px={px}>
      <TypographyBox variant="BodyS" fontWeight="bold" mb={8} testID={testIds.TITLE}>
        {title}
      </TypographyBox>
      <TypographyBox variant="BodyS" numberOfLines={numberOfLines} testID={testIds.TEXT}>
        {text}
      </TypographyBox>
      {isOpen && children}
      {expandable && (
        <TypographyBox
          variant="BodyS"
          color={green.lvl5}
          mt={8}
          role="button"
          aria-expanded={isOpen}
          onPress={toggle}
          testID={`${testIds.LINK}-${isOpen ? 'sell-less' : 'see-all'}`}
        >
          {t(isOpen ? readLess : seeAll)}
        </TypographyBox>
      )}
    </Box>
  );
}
