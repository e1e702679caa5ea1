import { Box, TypographyBox } from '@tolvar/common-kit';
import type { BodyRef } from '@tolvar/common-kit/forms';
import { Toggle } from '@tolvar/design-system';
import { type RefObject, useEffect, useState } from 'react';
import { LOCALES, t } from '../../locales/keys';
import { AllocationsChart } from './AllocationsChart';
import { AllocationsList } from './AllocationsList';
import { useAssetDialog } from './assetDialog';
import { ASSET_ALLOCATIONS_ID } from './ids';

const texts = LOCALES.portfolioQuestionnaire.recommendedPortfolio.assetAllocations;

/** How far the screen scrolls, so that the group that is explained stays above the sheet. */
const assetAllocationTopOffset = 140;

type Props = { formBoxScrollViewRef: RefObject<BodyRef | null> };

export function AssetAllocations(props: Props) {
  const { tabs, tabIndex, onTabPress } = useAssetAllocations(props);
  const [list, chart] = tabs;
  const id = ASSET_ALLOCATIONS_ID.TAB_CONTROL;
  return (
    <Box>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" mb={32}>
        <TypographyBox
          variant="DisplayXS"
          flex={1}
          accessibilityRole="header"
          testID={ASSET_ALLOCATIONS_ID.SECTION_TITLE}
        >
          {t(texts.title)}
        </TypographyBox>
        <Toggle
          leftValue={list}
          rightValue={chart}
          selectedValue={tabs[tabIndex]}
          onPress={onTabPress}
          testingIDs={{
            leftLabel: `${id}-leftLabel`,
            rightLabel: `${id}-rightLabel`,
            leftTouchable: `${id}-leftTouchable`,
            rightTouchable: `${id}-rightTouchable`,
          }}
        />
      </Box>
      {tabIndex === 0 ? <AllocationsList /> : <AllocationsChart />}
    </Box>
  );
}

export function useAssetAllocations({ formBoxScrollViewRef }: Props) {
  const [tabIndex, setTabIndex] = useState<0 | 1>(0);
  const { activeIndex } = useAssetDialog();
  const tabs = [t(texts.tabs.list), t(texts.tabs.chart)] as const;
  useEffect(() => {
    if (activeIndex === undefined) return;
    formBoxScrollViewRef.current?.scrollTo({ x: 0, y: assetAllocationTopOffset, animated: true });
  }, [activeIndex, formBoxScrollViewRef]);
  return {
    tabs,
    tabIndex,
    onTabPress: (title: string) => setTabIndex(title === tabs[0] ? 0 : 1),
  };
}
