import { Card, type CardProps } from '@tolvar/design-system';
import type { ReactNode } from 'react';
import { TouchableBox, type TouchableBoxProps } from './TouchableBox';

export const CARD_ID = { CONTAINER: 'card-container', CARD: 'card-card' } as const;

type Props = Pick<TouchableBoxProps, 'onPress' | 'testID' | 'style' | 'disabled'> & {
  children?: ReactNode;
  variant?: CardProps['variant'];
  cardStyle?: CardProps['style'];
};

/** A card that is one press target. */
export function CardBaseBox({
  children,
  variant = 'withBorder',
  onPress,
  testID,
  style,
  cardStyle,
  disabled = false,
}: Props) {
  return (
    <TouchableBox
      style={style}
      onPress={onPress}
      disabled={disabled || !onPress}
      testID={testID && `${testID}-${CARD_ID.CONTAINER}`}
    >
      <Card variant={variant} style={cardStyle} testID={testID && `${testID}-${CARD_ID.CARD}`}>
        {children}
      </Card>
    </TouchableBox>
  );
}
