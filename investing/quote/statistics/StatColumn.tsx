import { Box, getTestId, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { useFernlightProvider } from '@tolvar/design-system';
import { HintCard } from '../../education/HintCard';
import type { Hint } from '../../education/hint';
import { selectHintsEnabled } from '../../education/selectors';
import { useAppSelector } from '../../store/hooks';

const baseId = 'stat-column';

export type Statistic = { label: string; hint: Hint; value: string };

type StatColumnProps = { data: readonly Statistic[]; parentId: string };

const useStatColumn = () => ({
  colors: useAppTheme().colors,
  fontFamily: useFernlightProvider().theme.typography.fontFamily.body.semiBold,
  hintsEnabled: useAppSelector(selectHintsEnabled),
});

/** Figures of a security, one below the other. */
export function StatColumn({ data, parentId }: StatColumnProps) {
  const { colors, fontFamily, hintsEnabled } = useStatColumn();
  return (
    <Box flex={1} gap={hintsEnabled ? 4 : 16}>
      {data.map(({ label, hint, value }, index) => {
        const idOf = (id?: string) => getTestId({ parentId, baseId, index, id });
        return (
          <Box key={label} alignItems="flex-start">
            <HintCard hint={hint} parentId={idOf()}>
              <TypographyBox
                variant="Note"
                color={colors.grey.lvl6}
                mb={4}
                style={{ fontFamily }}
                testID={idOf('label')}
              >
                {label}
              </TypographyBox>
              <TypographyBox variant="BodyM" testID={idOf('value')}>
                {value || '–'}
              </TypographyBox>
            </HintCard>
          </Box>
        );
      })}
    </Box>
  );
}
