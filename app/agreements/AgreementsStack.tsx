import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackProps } from '@tolvar/common-kit/screens';
import { observer } from 'mobx-react-lite';
import { ConsentState } from '../services/consents';
import { AgreementRoute } from './agreementRoute';
import { CASLAgreementScreen } from './CASLAgreementScreen';
import { PrivacyAgreementScreen } from './PrivacyAgreementScreen';

const Stack = createNativeStackNavigator();

/** What a client is asked to agree to before they get into the app. */
export const AgreementsStack = observer(function AgreementsStack() {
  const initialRoute = ConsentState.consents.shouldDisplayCASL()
    ? AgreementRoute.CASLAgreement
    : AgreementRoute.PrivacyAgreement;
  return (
    <Stack.Navigator {...stackProps} initialRouteName={initialRoute}>
      <Stack.Screen name={AgreementRoute.PrivacyAgreement} component={PrivacyAgreementScreen} />
      <Stack.Screen name={AgreementRoute.CASLAgreement} component={CASLAgreementScreen} />
    </Stack.Navigator>
  );
});
