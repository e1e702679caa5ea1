import { Box, getTestId, IconButton } from '@tolvar/common-kit';
import { type Period, PeriodPicker } from '@tolvar/common-kit/date-picker';
import type { StyleProp, ViewStyle } from 'react-native';
import { ModalRoute } from '../../model/routes';

type RangePickerProps = {
  period: Period;
  periods: Period[];
  onChangePeriod: (period: Period) => void;
  onSwitchPress: () => void;
  groupViewEnabled: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  parentId?: string;
};

/** The period of the history, and the switch between its two views. */
export function RangePicker({
  period,
  periods,
  onChangePeriod,
  onSwitchPress,
  groupViewEnabled,
  containerStyle,
  parentId,
}: RangePickerProps) {
  const ids = { parentId, baseId: 'controls' };
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      px={24}
      pt={12}
      style={containerStyle}
    >
      <PeriodPicker
        period={period}
        periods={periods}
        onChange={onChangePeriod}
        datePickerRoute={ModalRoute.DatePicker}
        parentId={getTestId(ids)}
      />
      {/* The icon ends where the rows do, which leaves a narrow phone room for both dates. */}
      <Box mr={-10}>
        <IconButton
          iconName="list"
          active={!groupViewEnabled}
          onPress={onSwitchPress}
          testID={getTestId({ ...ids, id: 'switch' })}
        />
      </Box>
    </Box>
  );
}
