import { Coverable } from '@tolvar/platform/coverable';
import { IS_ANDROID } from '@tolvar/platform/os';
import { type ComponentProps, type ReactNode, type Ref, useImperativeHandle } from 'react';
import { Animated, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { type TestingIDs, useTestingIDs } from '../../test-ids/testingIds';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { INDICATOR_HEIGHT, type TabData, TabItem, type TabItemProps } from './TabItem';
import { useTabsProps } from './useTabsProps';

type TabRendererProps<Item extends TabData> = {
  data: Item;
  index: number;
  isSelected: boolean;
  isPressed: boolean;
  setPressedItem: (index: number | undefined) => void;
  onItemSelect: (index: number) => void;
  /** To be called with each layout of the tab. */
  handleLayout: (layout: { width: number }, index: number) => void;
  indicatorScaleX: Animated.Value;
};

type TabsProps<Item extends TabData> = Omit<
  ComponentProps<typeof ScrollView>,
  'style' | 'children' | 'ref'
> &
  Pick<TabItemProps, 'tabContainerStyle' | 'labelStyle' | 'indicatorStyle'> & {
    ref?: Ref<{ scrollToIndex: (index: number) => void }>;
    items: Item[];
    initialSelectedIndex?: number;
    renderTabContent: (index: number) => ReactNode;
    onItemPress?: (index: number) => void;
    renderTabItems?: (props: TabRendererProps<Item>) => ReactNode;
    style?: StyleProp<ViewStyle>;
    tabBarStyle?: StyleProp<ViewStyle>;
    tabItemStyle?: TabItemProps['style'];
    testingIDs?: TestingIDs<'tabContainer' | 'contentContainer' | 'itemContainer'>;
  };

/** Tabs over pages that can also be swiped. */
export function Tabs<Item extends TabData>({
  ref,
  items,
  initialSelectedIndex = 0,
  renderTabContent,
  onItemPress,
  renderTabItems,
  style,
  tabBarStyle,
  tabItemStyle,
  tabContainerStyle,
  labelStyle,
  indicatorStyle,
  testID,
  testingIDs,
  ...props
}: TabsProps<Item>) {
  if (!items.length) throw new Error('no-empty-items: Items cannot be empty');
  const { fdsColors } = useFernlightProvider().theme;
  const tabs = useTabsProps({ count: items.length, initialSelectedIndex, onItemPress });
  const ids = useTestingIDs(testID, testingIDs, {
    tabContainer: '{testID}-tab-container',
    contentContainer: '{testID}-content-container',
    itemContainer: '{testID}-item-container',
  });
  useImperativeHandle(ref, () => ({ scrollToIndex: tabs.handleItemSelect }));

  const renderTab = (item: Item, index: number) => {
    const shared = {
      isSelected: index === tabs.selectedIndex,
      onItemSelect: tabs.handleItemSelect,
      handleLayout: tabs.handleLayout,
      indicatorScaleX: tabs.indicatorScaleX,
    };
    if (renderTabItems) {
      return renderTabItems({
        ...shared,
        data: item,
        index,
        isPressed: tabs.pressedItem === index,
        setPressedItem: tabs.setPressedItem,
      });
    }
    return (
      <TabItem
        {...shared}
        data={{ item, index }}
        style={tabItemStyle}
        tabContainerStyle={tabContainerStyle}
        labelStyle={labelStyle}
        indicatorStyle={indicatorStyle}
        testID={testID}
      />
    );
  };

  return (
    <View style={[{ flex: 1 }, style]}>
      <View>
        <ScrollView
          {...props}
          {...ids?.tabContainer}
          ref={tabs.tabRow}
          role="tablist"
          horizontal
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={tabs.onScroll}
          onLayout={tabs.measureRow}
          style={[{ flexGrow: 0, alignSelf: 'flex-start', maxWidth: '100%' }, tabBarStyle]}
        >
          {items.map((item, index) => (
            <View key={`${item.title}-${index}`}>{renderTab(item, index)}</View>
          ))}
        </ScrollView>
        <Animated.View
          style={[
            {
              height: INDICATOR_HEIGHT,
              marginTop: -INDICATOR_HEIGHT,
              marginLeft: 11,
              backgroundColor: fdsColors.primary400,
              pointerEvents: 'none',
            },
            indicatorStyle,
            tabs.mainIndicatorStyle,
          ]}
        />
      </View>
      <ScrollView
        {...ids?.contentContainer}
        {...tabs.pageHandlers}
        ref={tabs.pageRow}
        horizontal
        showsHorizontalScrollIndicator={false}
        decelerationRate={IS_ANDROID ? -25 : 'normal'}
        contentOffset={{ x: initialSelectedIndex * tabs.pageWidth, y: 0 }}
        style={{ width: tabs.pageWidth }}
      >
        {items.map((item, index) => (
          <Coverable
            key={`${item.title}-${index}`}
            isCovered={index !== tabs.selectedIndex}
            testID={
              ids?.itemContainer &&
              `${ids.itemContainer.testID}-${index}-${index === tabs.selectedIndex ? 'selected' : 'unselected'}`
            }
            style={{ width: tabs.pageWidth }}
          >
            {renderTabContent(index)}
          </Coverable>
        ))}
      </ScrollView>
    </View>
  );
}
