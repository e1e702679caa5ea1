import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackProps } from '@tolvar/common-kit/screens';
import { DocumentsRoute } from '../model/routes';
import { Documents } from './Documents';
import { Statements } from './statements/Statements';
import { TaxSlips } from './tax-slips/TaxSlips';

const Stack = createNativeStackNavigator();

export const DocumentsStack = () => (
  <Stack.Navigator {...stackProps}>
    <Stack.Screen name={DocumentsRoute.Documents} component={Documents} />
    <Stack.Screen name={DocumentsRoute.TaxSlips} component={TaxSlips} />
    <Stack.Screen name={DocumentsRoute.Statements} component={Statements} />
  </Stack.Navigator>
);
