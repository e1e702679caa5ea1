import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { getInitialRouteParams } from '@tolvar/app';
import { modalGroupProps, stackProps } from '@tolvar/common-kit/screens';
import { DevRoute, ModalRoute, ProdRoute } from '../model/routes';
import { GAScreenNames } from '../model/screenNames';
import { korvaneModals } from '../navigation/korvaneModals';
import { DevStack } from './dev/DevStack';
import { hasDevSettings } from './menuItems';
import { InvestmentProductsScreen } from './products/InvestmentProductsScreen';
import { ProductDescription } from './products/ProductDescription';
import { ReferralCode } from './referral/ReferralCode';
import { ReferralCodeTermsAndConditions } from './referral/ReferralCodeTermsAndConditions';

const Stack = createNativeStackNavigator();
const Products = createNativeStackNavigator();

export const InvestingMenuStack = () => (
  <Stack.Navigator {...stackProps}>
    <Stack.Screen name={ProdRoute.ReferralCode} component={ReferralCode} />
    <Stack.Screen name={ProdRoute.InvestmentProductsStack} component={InvestmentProductsStack} />
    {hasDevSettings() && <Stack.Screen name={DevRoute.Dev} component={DevStack} />}
    <Stack.Group {...modalGroupProps}>
      <Stack.Screen
        name={ModalRoute.ReferralCodeTermsAndConditions}
        component={ReferralCodeTermsAndConditions}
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
  <Products.Navigator {...stackProps} initialRouteName={ProdRoute.InvestmentProducts}>
    <Products.Screen
      name={ProdRoute.InvestmentProducts}
      component={InvestmentProductsScreen}
      initialParams={analytics}
    />
    <Products.Screen name={ProdRoute.ProductDescription} component={ProductDescription} />
    <Products.Group {...modalGroupProps}>
      {korvaneModals.map((modal) => (
        <Products.Screen key={modal.name} {...modal} />
      ))}
    </Products.Group>
  </Products.Navigator>
);
