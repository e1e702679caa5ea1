import { getTestId } from '@tolvar/common-kit';
import { Typography } from '@tolvar/design-system';
import { useSelector } from 'react-redux';
import { LOCALES, t } from '../../locales/keys';
import { selectFirstName } from '../../securitySettings/data/selectors';

export const DayPart = { Morning: 'morning', Afternoon: 'afternoon', Evening: 'evening' } as const;
export type DayPart = (typeof DayPart)[keyof typeof DayPart];

export function getDayPart(date: Date): DayPart {
  const hour = date.getHours();
  if (hour < 5 || hour >= 18) return DayPart.Evening;
  return hour < 12 ? DayPart.Morning : DayPart.Afternoon;
}

export function Greeter({ parentId }: { parentId: string }) {
  const firstName = useSelector(selectFirstName);
  const greeting = t(LOCALES.screens.signIn.greeter[getDayPart(new Date())]);
  return (
    <Typography
      variant="DisplayS"
      role="heading"
      style={{ textAlign: 'center' }}
      testID={getTestId({ parentId, baseId: 'greeter', id: 'greeting' })}
    >
      {firstName ? `${greeting}, ${firstName}` : greeting}
    </Typography>
  );
}
