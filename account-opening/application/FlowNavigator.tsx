import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useMount } from '@tolvar/common-kit';
import { modalGroupProps, stackProps } from '@tolvar/common-kit/screens';
import type { ComponentType } from 'react';
import { FlowLayout } from './FlowLayout';
import { useLeaveForLater } from './navigation';
import type { FlowStart } from './OaaApplicationContainer';

const Stack = createNativeStackNavigator();

type Routes = Readonly<Record<string, ComponentType>>;
type Props = {
  /** The first one is where a new application begins. */
  screens: Routes;
  modals: Routes;
  start: FlowStart;
};

export function FlowNavigator({ screens, modals, start }: Props) {
  const { initialRouteName, initialParams } = start;
  if (initialRouteName && !Object.hasOwn(screens, initialRouteName)) return <LeaveForLater />;
  return (
    <Stack.Navigator
      {...stackProps}
      initialRouteName={initialRouteName}
      layout={({ navigation, children }) => (
        <FlowLayout {...start} navigation={navigation}>
          {children}
        </FlowLayout>
      )}
    >
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component}
          initialParams={name === initialRouteName ? initialParams : undefined}
        />
      ))}
      <Stack.Group {...modalGroupProps}>
        {Object.entries(modals).map(([name, component]) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Group>
    </Stack.Navigator>
  );
}

/** For an application that waits at a stage which the app doesn't have. */
function LeaveForLater() {
  const leaveForLater = useLeaveForLater();
  useMount(() => {
    leaveForLater();
  });
  return null;
}
