import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { OaaAccountDetailsRoute } from '../../model';

/** Goes back to the last question, past the CASL policy. */
export function useGoBackToQuestion() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return () => {
    const { routes, index } = navigation.getState();
    const isPolicyBelow = routes[index - 1]?.name === OaaAccountDetailsRoute.AccountPolicy;
    const steps = isPolicyBelow ? 2 : 1;
    if (index >= steps) navigation.dispatch(StackActions.pop(steps));
    else navigation.getParent()?.goBack();
  };
}
