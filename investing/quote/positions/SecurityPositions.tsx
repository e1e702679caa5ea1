import { ApiVitalityGate, Box, getTestId } from '@tolvar/common-kit';
import { memo, useCallback } from 'react';
import type { PositionDTO } from '../../api/replies';
import { BubbleTitle } from '../../components/bubbles/BubbleTitle';
import { SnapCarousel } from '../../components/lists/SnapCarousel';
import { LOCALES, t } from '../../locales/keys';
import { PositionCard } from './PositionCard';
import { ToastHint } from './ToastHint';
import { type SecurityPositionsProps, useSecurityPositions } from './useSecurityPositions';

const baseId = 'security-positions';
const texts = LOCALES.quote;
const { header, accountPercentage } = LOCALES.education.hints.symbolPositions;

/** What the client's self-directed accounts hold of a security; nothing while they hold none. */
export const SecurityPositions = memo(function SecurityPositions(props: SecurityPositionsProps) {
  const { symbol, parentId } = props;
  const { error, positions, onPieChartLongPress, ...section } = useSecurityPositions(props);
  const isSingle = positions.length === 1;
  const renderItem = useCallback(
    ({ item, index }: { item: PositionDTO; index: number }) => (
      <PositionCard
        data={item}
        parentId={getTestId({ parentId, baseId, index })}
        onPieChartLongPress={onPieChartLongPress}
        ml={8}
        mr={isSingle ? 8 : 0}
      />
    ),
    [parentId, onPieChartLongPress, isSingle],
  );
  if (!positions.length && !error) return null;
  return (
    <>
      <Box>
        <BubbleTitle
          title={t(symbol ? texts.myPositions : texts.withoutSymbol.myPositions, { symbol })}
          hint={{ label: t(header.label, { symbol }), description: t(header.description) }}
          testID={getTestId({ parentId, baseId, id: 'key-statistic-header' })}
        />
        <ToastHint
          title={t(accountPercentage)}
          isVisible={section.isHintVisible}
          onVisibilityChanged={section.setHintVisibility}
        />
      </Box>
      <ApiVitalityGate error={error} testID={getTestId({ parentId, baseId })}>
        <SnapCarousel
          data={positions}
          renderItem={renderItem}
          paddingRight={8}
          handleScrollBeginDrag={section.handleScrollBeginDrag}
          parentId={getTestId({ parentId, baseId })}
        />
      </ApiVitalityGate>
    </>
  );
});
