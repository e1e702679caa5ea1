import { useNavigation } from '@react-navigation/native';
import { ProdRoute } from '@tolvar/app';
import { navigate } from '@tolvar/common-kit';
import { ProfileRoute } from '../model/routes';

export function useAnnualReviewNavigation() {
  const navigation = useNavigation();
  return {
    navigate: () =>
      navigate(navigation, ProdRoute.ProfileStack, { screen: ProfileRoute.AnnualReview }),
  };
}
