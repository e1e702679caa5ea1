import { getTestId } from '@tolvar/design-system';
import { useState } from 'react';
import { TypographyBox, type TypographyBoxProps } from '../boxes/TypographyBox';
import { getGroupedWorkingHours } from '../contact-hours';
import { t } from '../translation';
import type { ContactCentreSettings } from './constants';

type OperationHoursProps = Pick<TypographyBoxProps, 'color' | 'variant'> & {
  settings: ContactCentreSettings;
  channel: 'call' | 'sms';
};

/** One line for each run of days with the same hours. */
export function OperationHours({ settings, channel, ...textProps }: OperationHoursProps) {
  const { texts, weekdays, hours, joinsSunday, hoursLabelId } = settings;
  const [lines] = useState(() => getGroupedWorkingHours(hours?.[channel], { joinsSunday }));

  const getDayName = (day: number) => {
    const name = weekdays[day]?.full;
    return name ? t(name) : '--';
  };

  return lines.map(([[firstDay, lastDay], times], index) => {
    const [start, end] = times.split(',');
    const days =
      lastDay === undefined
        ? t(texts.operationHours.day, { start: getDayName(firstDay) })
        : t(texts.operationHours.dayRange, {
            start: getDayName(firstDay),
            end: getDayName(lastDay),
          });
    return (
      <TypographyBox
        {...textProps}
        key={firstDay}
        testID={getTestId({ baseId: hoursLabelId, index })}
      >
        {`${days}${t(texts.operationHours.timeRange, { start, end })}`}
      </TypographyBox>
    );
  });
}
