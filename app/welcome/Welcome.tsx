import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackProps } from '@tolvar/common-kit/screens';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getInitialRouteParams } from '../analytics/params';
import { GAScreenNames, ProdRoute } from '../model/routes';
import { selectShouldNavigateToGetStarted } from '../store/welcome';
import { WelcomeCarousel } from './WelcomeCarousel';
import { WelcomeGetStarted } from './WelcomeGetStarted';

const Stack = createNativeStackNavigator();

const screens = [
  { name: ProdRoute.WelcomeGetStarted, component: WelcomeGetStarted },
  { name: ProdRoute.WelcomeCarousel, component: WelcomeCarousel },
];

type WelcomeStackProps = { initialRoute?: string };

export const WelcomeStack = ({ initialRoute = ProdRoute.WelcomeGetStarted }: WelcomeStackProps) => (
  <Stack.Navigator {...stackProps} initialRouteName={initialRoute}>
    {screens.map((screen) => (
      <Stack.Screen
        key={screen.name}
        {...screen}
        initialParams={getInitialRouteParams({
          screenName: GAScreenNames[screen.name] ?? screen.name,
          category: 'welcome',
        })}
      />
    ))}
  </Stack.Navigator>
);

/** What a new installation shows before the first sign-in. */
export function Welcome() {
  const toGetStarted = useSelector(selectShouldNavigateToGetStarted);
  const [initialRoute] = useState(
    toGetStarted ? ProdRoute.WelcomeGetStarted : ProdRoute.WelcomeCarousel,
  );
  return <WelcomeStack initialRoute={initialRoute} />;
}
