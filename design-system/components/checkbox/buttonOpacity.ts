export const buttonOpacity = { partialOpacity: 0.5, fullOpacity: 1 } as const;

export const getButtonOpacity = (isPressed: boolean) =>
  isPressed ? buttonOpacity.partialOpacity : buttonOpacity.fullOpacity;
