import { RadioIndicator as Indicator, type RadioIndicatorProps } from '@tolvar/design-system';
import { useState } from 'react';

type Props = Omit<RadioIndicatorProps, 'isActive' | 'isPressed' | 'isDisabled'> & {
  selected?: boolean;
  disabled?: boolean;
  staticTestId?: string;
};

function useRadioIndicator(selected = false) {
  const [isPressed, setIsPressed] = useState(false);
  const release = () => setIsPressed(false);
  return {
    isActive: selected,
    isPressed,
    onTouchStart: () => setIsPressed(true),
    onTouchEnd: release,
    onTouchCancel: release,
  };
}

export function RadioIndicator({ selected, disabled, staticTestId, testID, ...props }: Props) {
  return (
    <Indicator
      {...useRadioIndicator(selected)}
      isDisabled={disabled}
      {...props}
      testID={staticTestId ? `${staticTestId}-radio` : testID}
    />
  );
}
