import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackProps } from '@tolvar/common-kit/screens';
import { useParams } from '../../model/navigation';
import { ProdRoute, SignIMARoute } from '../../model/routes';
import { DocumentsOptionsScreen } from './DocumentsOptionsScreen';
import { SignDocumentsScreen } from './SignDocumentsScreen';

const Stack = createNativeStackNavigator();

/** Where a client signs the new agreement about a managed portfolio. */
export function SignIMAStack() {
  const { portfolioApplicationUuid, showHeaderControls = false } = useParams(
    ProdRoute.SignIMAStack,
  );
  const initialParams = { portfolioApplicationUuid, showHeaderControls };
  return (
    <Stack.Navigator {...stackProps}>
      <Stack.Screen
        name={SignIMARoute.DocumentOptions}
        component={DocumentsOptionsScreen}
        initialParams={initialParams}
      />
      <Stack.Screen
        name={SignIMARoute.SignDocuments}
        component={SignDocumentsScreen}
        initialParams={initialParams}
      />
    </Stack.Navigator>
  );
}
