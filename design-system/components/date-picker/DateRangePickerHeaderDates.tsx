import { useWindowDimensions, View } from 'react-native';
import { Icon } from '../../icons/Icon';
import { type TestingIDs, useTestingIDs } from '../../test-ids/testingIds';
import { Typography } from '../../text/Typography';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { formatDay } from './days';
import type { DateRange } from './range';

type DateRangePickerHeaderDatesProps = {
  range: DateRange;
  startDateUnselectedText: string;
  endDateUnselectedText: string;
  testID?: string;
  testingIDs?: TestingIDs<'headerStartDateText' | 'headerEndDateText'>;
};

/** Both ends of the range, under the title. */
export function DateRangePickerHeaderDates({
  range: { startDate, endDate },
  startDateUnselectedText,
  endDateUnselectedText,
  testID,
  testingIDs,
}: DateRangePickerHeaderDatesProps) {
  const { sizes } = useFernlightProvider().theme;
  const ids = useTestingIDs(testID, testingIDs, {
    headerStartDateText: '{testID}-header-start-date-text',
    headerEndDateText: '{testID}-header-end-date-text',
  });
  return (
    <View
      style={{
        flexDirection: 'row',
        gap: sizes.xxs,
        paddingHorizontal: sizes.s,
        marginBottom: sizes.xxxs,
      }}
    >
      <DateBox
        date={startDate}
        unselectedText={startDateUnselectedText}
        id={ids?.headerStartDateText}
      />
      <DateBox date={endDate} unselectedText={endDateUnselectedText} id={ids?.headerEndDateText} />
    </View>
  );
}

type DateBoxProps = { date?: string; unselectedText: string; id?: { testID: string } };

/** Below this width a date is longer than its box. */
const NARROW = 360;

function DateBox({ date, unselectedText, id }: DateBoxProps) {
  const isNarrow = useWindowDimensions().width < NARROW;
  const { fdsColors, sizes, surface } = useFernlightProvider().theme;
  return (
    <View
      style={{
        flex: 1,
        flexDirection: 'row',
        alignItems: 'center',
        height: sizes.xl,
        borderRadius: surface.borderRadius.s,
        borderStyle: 'solid',
        borderWidth: date ? surface.borderWidth.thin : surface.borderWidth.hairline,
        borderColor: date ? fdsColors.primary400 : fdsColors.body500,
      }}
    >
      <Icon name="date" size={24} style={{ marginLeft: sizes.xxxs, marginRight: sizes.nano }} />
      <Typography variant={isNarrow ? 'BodyS' : 'BodyM'} {...id}>
        {date ? formatDay(date) : unselectedText}
      </Typography>
    </View>
  );
}
