import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { modalGroupProps, stackProps } from '@tolvar/common-kit/screens';
import { oaaScreenOptions } from '../../model';
import { KycProfileContainer } from './KycProfileContainer';
import { modals, screens } from './screens';

const Stack = createNativeStackNavigator();

const screenOptions = { ...stackProps.screenOptions, ...oaaScreenOptions };

/** What the firm has to know of a client before it opens an account. */
export const OaaKycProfileStackStack = () => (
  <KycProfileContainer>
    {({ initialRouteName }) => (
      <Stack.Navigator
        {...stackProps}
        screenOptions={screenOptions}
        initialRouteName={initialRouteName}
      >
        {screens.map((screen) => (
          <Stack.Screen key={screen.name} {...screen} />
        ))}
        <Stack.Group {...modalGroupProps}>
          {modals.map((modal) => (
            <Stack.Screen key={modal.name} {...modal} />
          ))}
        </Stack.Group>
      </Stack.Navigator>
    )}
  </KycProfileContainer>
);
