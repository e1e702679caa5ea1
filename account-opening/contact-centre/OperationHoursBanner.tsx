import { getTestId, TypographyBox, type TypographyBoxProps } from '@tolvar/common-kit';
import { getGroupedWorkingHours } from '@tolvar/common-kit/contact-hours';
import { useTranslation } from '@tolvar/common-kit/translation';
import { useState } from 'react';
import { useOaaFeatureToggleContext } from '../toggles';
import { baseLocale, CONTACT_CENTER_ID } from './constants';

type BannerProps = Pick<TypographyBoxProps, 'color' | 'variant'>;

export const CallOperationHoursBanner = (props: BannerProps) => (
  <OperationHoursBanner {...props} channel="call" />
);

export const TextOperationHoursBanner = (props: BannerProps) => (
  <OperationHoursBanner {...props} channel="sms" />
);

/** One line for each run of days with the same hours. */
function OperationHoursBanner({
  channel,
  ...textProps
}: BannerProps & { channel: 'call' | 'sms' }) {
  const { t } = useTranslation();
  const { oaaOperationHoursConfig } = useOaaFeatureToggleContext();
  const [lines] = useState(() => getGroupedWorkingHours(oaaOperationHoursConfig?.[channel]));

  const getDayName = (day: number) =>
    t(`investingOaa:common.weekdays.${day}.full`, { defaultValue: '--' });

  return lines.map(([[firstDay, lastDay], hours], index) => {
    const [start, end] = hours.split(',');
    const days =
      lastDay === undefined
        ? t(`${baseLocale}.operationHours.day`, { start: getDayName(firstDay) })
        : t(`${baseLocale}.operationHours.dayRange`, {
            start: getDayName(firstDay),
            end: getDayName(lastDay),
          });
    return (
      <TypographyBox
        {...textProps}
        key={firstDay}
        testID={getTestId({ baseId: CONTACT_CENTER_ID.WORKING_HOURS_LABEL, index })}
      >
        {`${days}${t(`${baseLocale}.operationHours.timeRange`, { start, end })}`}
      </TypographyBox>
    );
  });
}
