import { ModalWindow } from '@tolvar/platform/modal-window';
import { useState } from 'react';
import { View } from 'react-native';
import { Card } from '../components/card/Card';
import { Carousel } from '../components/carousel/Carousel';
import { DatePicker } from '../components/date-picker/DatePicker';
import { DateRangePicker } from '../components/date-picker/DateRangePicker';
import { Link } from '../components/link/Link';
import { FlatListWithCustomScrollBar } from '../components/scroll-bar-list/FlatListWithCustomScrollBar';
import { Typography } from '../text/Typography';
import { Sample } from './Sample';

export function DatesPage() {
  const [opened, open] = useState<'day' | 'range'>();
  const close = () => open(undefined);
  return (
    <>
      <Sample label="Dates">
        <Link testID="day" onPress={() => open('day')}>
          A day
        </Link>
        <Link testID="range" onPress={() => open('range')}>
          A range
        </Link>
      </Sample>
      <Sample label="Carousel">
        <Carousel
          items={['One', 'Two', 'Three']}
          sliderWidth={342}
          itemWidth={280}
          itemsSpacing={12}
          slideAlignment="center"
          nonSelectedItemOpacity={0.5}
          nonSelectedItemScale={0.9}
          renderItem={(item) => (
            <Card>
              <Typography>{item}</Typography>
            </Card>
          )}
        />
      </Sample>
      <Sample label="List with its own bar">
        <View style={{ height: 120 }}>
          <FlatListWithCustomScrollBar
            data={Array.from({ length: 40 }, (_, index) => `Row ${index}`)}
            renderItem={({ item }) => <Typography>{item}</Typography>}
          />
        </View>
      </Sample>
      <ModalWindow visible={opened === 'day'}>
        <DatePicker
          testID="picker"
          headerTitle="Select a date"
          initialSelectedDate="2026-05-15"
          disableDatesAfter="2026-05-20"
          onPressLeftArrow={close}
          onPressRightButton={close}
        />
      </ModalWindow>
      <ModalWindow visible={opened === 'range'}>
        <DateRangePicker
          headerTitle="Select a period"
          startRangeDate="2026-04-28"
          endRangeDate="2026-05-19"
          onPressLeftArrow={close}
          onPressRightButton={close}
        />
      </ModalWindow>
    </>
  );
}
