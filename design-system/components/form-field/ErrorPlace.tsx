import { type ComponentRef, createContext, type RefCallback, useContext } from 'react';
import { View, type ViewProps } from 'react-native';

/** Gets what tells that a field is wrong, for as long as it is shown. */
export const ErrorPlaceContext = createContext<RefCallback<ComponentRef<typeof View>> | undefined>(
  undefined,
);

/** Around every message about a wrong field, so that a form can lead its client to the first. */
export const ErrorPlace = (props: ViewProps) => (
  <View ref={useContext(ErrorPlaceContext)} {...props} />
);
