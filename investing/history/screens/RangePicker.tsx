import {
  Box,
  DATE_FORMAT,
  getTestId,
  getTestIdProps,
  IconButton,
  momentET,
  TouchableBox,
  TypographyBox,
  useAppTheme,
} from '@tolvar/common-kit';
import { type DayRange, useDatePicker } from '@tolvar/common-kit/date-picker';
import { Chip, Icon, POP_UP } from '@tolvar/design-system';
import type { StyleProp, ViewStyle } from 'react-native';
import { dropMenuScrollProps } from '../../components/rows/dropMenu';
import { ModalRoute } from '../../model/routes';
import { type Period, PeriodValues } from '../data/periods';
import { getLocalDay, toLocalDate } from '../data/requestDates';
import { getYearToDate } from './usePeriods';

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

type PeriodPickerProps = Pick<RangePickerProps, 'period' | 'periods' | 'parentId'> & {
  onChange: (period: Period) => void;
};

const baseId = 'period-picker';
const toShortDate = (date: Date) => momentET(getLocalDay(date)).format(DATE_FORMAT.SHORT_DATE);

function PeriodPicker({ period, periods, onChange, parentId }: PeriodPickerProps) {
  const { primary } = useAppTheme().colors;
  const onSelect = usePeriodPicker({ period, onChange, periods });
  return (
    <Chip
      variant="DropDown"
      styleType="Outlined"
      placeholder=""
      dropMenuPresentationMode={POP_UP}
      menuScrollProps={dropMenuScrollProps}
      testID={getTestId({ parentId, baseId })}
      withCustomOptions
      customOptions={periods}
      renderValue={() => (
        <TypographyBox variant="Cta2" numberOfLines={1} adjustsFontSizeToFit>
          {`${toShortDate(period.fromDate)} - ${toShortDate(period.toDate)}`}
        </TypographyBox>
      )}
      renderOption={(option, close, index) => (
        <TouchableBox
          key={option.value}
          testID={getTestId({ parentId, baseId, index, id: 'dropdown' })}
          onPress={() => {
            close();
            onSelect(option);
          }}
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          px={16}
          py={8}
        >
          <TypographyBox testID={`${parentId}-period-picker-label-${index}`}>
            {option.label}
          </TypographyBox>
          {/* Keeps its place, so that all rows are as wide. */}
          <Box ml={16} opacity={option.value === period.value ? 1 : 0}>
            <Icon
              name="check"
              size={24}
              fill={primary}
              {...getTestIdProps({ parentId, baseId, id: 'check' })}
            />
          </Box>
        </TouchableBox>
      )}
    />
  );
}

function usePeriodPicker({ period, onChange, periods }: Omit<PeriodPickerProps, 'parentId'>) {
  const custom = periods.find(({ value }) => value === PeriodValues.CUSTOM);
  const { onOpenDatePicker } = useDatePicker(
    {
      range: true,
      value: { startDate: getLocalDay(period.fromDate), endDate: getLocalDay(period.toDate) },
      disableDatesAfter: getLocalDay(new Date()),
      onChange({ startDate, endDate }: Required<DayRange>) {
        if (!custom) return;
        onChange({ ...custom, fromDate: toLocalDate(startDate), toDate: toLocalDate(endDate) });
      },
    },
    ModalRoute.DatePicker,
  );
  return (option: Period) => {
    if (option.value === PeriodValues.CUSTOM) onOpenDatePicker();
    else if (option.value === PeriodValues.YTD) onChange({ ...option, ...getYearToDate() });
    else onChange(option);
  };
}
