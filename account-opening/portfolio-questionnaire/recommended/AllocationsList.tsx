import { Box, TouchableBox, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { useEffect } from 'react';
import { Pressable } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { type AssetAllocationItem, usePortfolioValues } from '../state/portfolioValues';
import { useAssetDialog } from './assetDialog';
import { ASSET_ALLOCATIONS_ID } from './ids';

const LINE_CHART_HEIGHT = 8;
const HIGHLIGHTED_CHART_HEIGHT = 16;
const GROWTH_TIME = 500;

export function AllocationsList() {
  const { assetAllocationsData, assetClassAllocationData, activeIndex, onAssetPress } =
    useAllocationsList();
  const last = assetAllocationsData.length - 1;
  return (
    <Box>
      {assetClassAllocationData && (
        <Box flexDirection="row" gap={24} mb={32}>
          <ClassShare
            {...assetClassAllocationData.equity}
            valueId={ASSET_ALLOCATIONS_ID.EQUITY_VALUE}
            labelId={ASSET_ALLOCATIONS_ID.EQUITY_LABEL}
          />
          <ClassShare
            {...assetClassAllocationData.fixedIncome}
            valueId={ASSET_ALLOCATIONS_ID.FIXED_INCOME_VALUE}
            labelId={ASSET_ALLOCATIONS_ID.FIXED_INCOME_LABEL}
          />
        </Box>
      )}
      <Box flexDirection="row" alignItems="center" mb={20}>
        {assetAllocationsData.map((item, index) => (
          <LineChartSegment
            key={item.label}
            {...item}
            isFirst={index === 0}
            isLast={index === last}
            isHighlighted={index === activeIndex}
            onPress={onAssetPress(index)}
          />
        ))}
      </Box>
      <Box mx={-24} gap={4}>
        {assetAllocationsData.map((item, index) => (
          <AllocationRow
            key={item.label}
            {...item}
            isShown={index === activeIndex}
            onPress={onAssetPress(index)}
          />
        ))}
      </Box>
    </Box>
  );
}

export function useAllocationsList() {
  const { assetAllocationsData, assetClassAllocationData } = usePortfolioValues();
  const { activeIndex, onShowAssetDialog } = useAssetDialog();
  return {
    assetAllocationsData,
    assetClassAllocationData,
    activeIndex,
    onAssetPress: (index: number) => () => onShowAssetDialog({ activeIndex: index }),
  };
}

type ClassShareProps = { label: string; percent: number; valueId: string; labelId: string };

function ClassShare({ label, percent, valueId, labelId }: ClassShareProps) {
  const { green, grey } = useAppTheme().colors;
  return (
    <Box>
      <TypographyBox variant="Subtitle" color={green.lvl5} testID={valueId}>
        {`${percent}%`}
      </TypographyBox>
      <TypographyBox variant="Overline" color={grey.lvl6} testID={labelId}>
        {label}
      </TypographyBox>
    </Box>
  );
}

type SegmentProps = Pick<AssetAllocationItem, 'percent' | 'color'> & {
  isFirst: boolean;
  isLast: boolean;
  isHighlighted: boolean;
  onPress: () => void;
};

function LineChartSegment({
  percent,
  color,
  isFirst,
  isLast,
  isHighlighted,
  onPress,
}: SegmentProps) {
  const target = isHighlighted ? HIGHLIGHTED_CHART_HEIGHT : LINE_CHART_HEIGHT;
  const height = useSharedValue(target);
  useEffect(() => {
    height.value = withTiming(target, { duration: GROWTH_TIME });
  }, [height, target]);
  const size = useAnimatedStyle(() => ({ height: height.value }));
  const left = isFirst ? HIGHLIGHTED_CHART_HEIGHT / 2 : 0;
  const right = isLast ? HIGHLIGHTED_CHART_HEIGHT / 2 : 0;
  return (
    <Pressable
      onPress={onPress}
      // The row below says and does the same, and is easier to hit.
      accessible={false}
      tabIndex={-1}
      style={{
        width: `${percent}%`,
        height: HIGHLIGHTED_CHART_HEIGHT,
        justifyContent: 'center',
      }}
    >
      <Animated.View
        style={[
          {
            backgroundColor: color,
            borderTopLeftRadius: left,
            borderBottomLeftRadius: left,
            borderTopRightRadius: right,
            borderBottomRightRadius: right,
          },
          size,
        ]}
      />
    </Pressable>
  );
}

type RowProps = Pick<AssetAllocationItem, 'label' | 'percent' | 'color'> & {
  isShown: boolean;
  onPress: () => void;
};

function AllocationRow({ label, percent, color, isShown, onPress }: RowProps) {
  const { background, grey } = useAppTheme().colors;
  const dot = isShown ? 16 : 12;
  return (
    <TouchableBox
      flexDirection="row"
      alignItems="center"
      px={24}
      py={8}
      bg={isShown ? grey.lvl3 : background}
      onPress={onPress}
      accessibilityRole="button"
      testID={ASSET_ALLOCATIONS_ID.ALLOCATION_TOUCHABLE}
    >
      <Box width={16} alignItems="center">
        <Box width={dot} height={dot} borderRadius={dot / 2} bg={color} />
      </Box>
      <TypographyBox
        flex={1}
        ml={12}
        mr={16}
        numberOfLines={1}
        testID={ASSET_ALLOCATIONS_ID.ALLOCATION_TITLE}
      >
        {label}
      </TypographyBox>
      <TypographyBox testID={ASSET_ALLOCATIONS_ID.ALLOCATION_VALUE}>{`${percent}%`}</TypographyBox>
    </TouchableBox>
  );
}
