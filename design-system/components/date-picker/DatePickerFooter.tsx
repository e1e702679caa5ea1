import { useState } from 'react';
import { View } from 'react-native';
import { type TestingIDs, useTestingIDs } from '../../test-ids/testingIds';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { Button } from '../button/Button';
import { Shadow } from '../shadow/Shadow';

type DatePickerFooterProps = {
  isLeftButtonDisabled: boolean;
  isRightButtonDisabled: boolean;
  onPressLeftButton: () => void;
  onPressRightButton: () => void;
  leftButtonText?: string;
  rightButtonText?: string;
  shouldShowShadow: boolean;
  testID?: string;
  testingIDs?: TestingIDs<'footerLeftButton' | 'footerRightButton'>;
};

export function DatePickerFooter({
  isLeftButtonDisabled,
  isRightButtonDisabled,
  onPressLeftButton,
  onPressRightButton,
  leftButtonText = 'Clear',
  rightButtonText = 'Done',
  shouldShowShadow,
  testID,
  testingIDs,
}: DatePickerFooterProps) {
  const { fdsColors, sizes } = useFernlightProvider().theme;
  const [width, setWidth] = useState<number>();
  const ids = useTestingIDs(testID, testingIDs, {
    footerLeftButton: '{testID}-footer-left-button',
    footerRightButton: '{testID}-footer-right-button',
  });

  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={{
        flex: 0.113,
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'flex-end',
        paddingHorizontal: sizes.s,
        backgroundColor: fdsColors.body100,
      }}
    >
      <View style={{ flexShrink: 1, marginRight: sizes.xs }}>
        <Button
          variant="Secondary"
          widthSize="padding"
          title={leftButtonText}
          isDisabled={isLeftButtonDisabled}
          onPress={onPressLeftButton}
          {...ids?.footerLeftButton}
        />
      </View>
      <View style={{ flexShrink: 1 }}>
        <Button
          variant="Primary"
          widthSize="padding"
          title={rightButtonText}
          isDisabled={isRightButtonDisabled}
          onPress={onPressRightButton}
          {...ids?.footerRightButton}
        />
      </View>
      {shouldShowShadow && width !== undefined && <Shadow direction="up" width={width} />}
    </View>
  );
}
