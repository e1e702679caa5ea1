import { createNativeStackNavigator } from '@react-navigation/native-stack';
import {
  defaultModalGroupOptions,
  defaultModalOptions,
  defaultScreenOptions,
  getInitialRouteParams,
} from '@tolvar/app';
import { transitionListeners } from '@tolvar/platform/after-transition';
import { korvaneModals } from '../korvane/korvaneModals';
import { DevRoute, ModalRoute, ProdRoute } from '../model/routes';
import { GAScreenNames } from '../model/screenNames';
import { DevStack } from './dev/DevStack';
import { hasDevSettings } from './menuItems';
import { InvestmentProductsScreen } from './products/InvestmentProductsScreen';
import { ProductDescription } from './products/ProductDescription';
import { ReferralCode } from './referral/ReferralCode';
import { ReferralCodeTermsAndConditions } from './referral/ReferralCodeTermsAndConditions';

const Stack = createNativeStackNavigator();
const Products = createNativeStackNavigator();

export const InvestingMenuStack = () => (
  <Stack.Navigator screenListeners={transitionListeners} screenOptions={defaultScreenOptions}>
    <Stack.Screen name={ProdRoute.ReferralCode} component={ReferralCode} />
    <Stack.Screen name={ProdRoute.InvestmentProductsStack} component={InvestmentProductsStack} />
    {hasDevSettings() && <Stack.Screen name={DevRoute.Dev} component={DevStack} />}
    <Stack.Group screenOptions={defaultModalGroupOptions}>
      <Stack.Screen
        name={ModalRoute.ReferralCodeTermsAndConditions}
        component={ReferralCodeTermsAndConditions}
        options={defaultModalOptions}
      />
    </Stack.Group>
  </Stack.Navigator>
);

const analytics = getInitialRouteParams({
  screenName: GAScreenNames[ProdRoute.InvestmentProducts] ?? '',
  category: 'hamburger_menu',
  subcategory: 'resources',
});

const InvestmentProductsStack = () => (
  <Products.Navigator
    screenListeners={transitionListeners}
    screenOptions={defaultScreenOptions}
    initialRouteName={ProdRoute.InvestmentProducts}
  >
    <Products.Screen
      name={ProdRoute.InvestmentProducts}
      component={InvestmentProductsScreen}
      initialParams={analytics}
    />
    <Products.Screen name={ProdRoute.ProductDescription} component={ProductDescription} />
    <Products.Group screenOptions={defaultModalGroupOptions}>
      {korvaneModals.map((modal) => (
        <Products.Screen key={modal.name} {...modal} options={defaultModalOptions} />
      ))}
    </Products.Group>
  </Products.Navigator>
);
