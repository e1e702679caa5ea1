import { View } from 'react-native';
import { Typography } from '../../text/Typography';
import { useFernlightProvider } from '../../theme/FernlightContext';

type DayNumberProps = {
  day: number;
  dateString: string;
  fill: 'primary500' | 'primary100' | undefined;
  isToday: boolean;
  isDisabled: boolean;
  testID?: string;
  circleID?: string;
};

/** The number of a day in its circle, and a dot under today's. */
export function DayNumber({
  day,
  dateString,
  fill,
  isToday,
  isDisabled,
  testID,
  circleID,
}: DayNumberProps) {
  const { fdsColors, sizes, surface } = useFernlightProvider().theme;
  const color = fill === 'primary500' ? fdsColors.primaryContrast500 : fdsColors.bodyContrast100;
  return (
    <View
      testID={circleID}
      style={{
        width: sizes.m,
        height: sizes.m,
        alignSelf: 'center',
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: surface.borderRadius.xl,
        backgroundColor: fill ? fdsColors[fill] : 'transparent',
      }}
    >
      <Typography
        variant="BodyS"
        style={{ color: isDisabled ? fdsColors.body400 : color }}
        testID={testID && `${testID}-day-text-${dateString}`}
      >
        {day}
      </Typography>
      {isToday && (
        <View
          testID={testID && `${testID}-day-today-dot-${dateString}`}
          style={{
            position: 'absolute',
            bottom: 3,
            width: sizes.nano,
            height: sizes.nano,
            borderRadius: surface.borderRadius.xl,
            backgroundColor: fdsColors.primary500,
          }}
        />
      )}
    </View>
  );
}
