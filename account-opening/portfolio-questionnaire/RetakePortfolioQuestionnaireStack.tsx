import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { modalGroupProps, stackProps } from '@tolvar/common-kit/screens';
import type { ComponentProps } from 'react';
import { GenericError, Help, SaveAndFinishLater } from '../modals';
import { OaaModalRoute, RetakePortfolioQuestionnaireRoute } from '../model';
import { RetakePortfolioQuestionnaireContainer } from '../retake';
import { OAAPortfolioQuestionnaireStack } from './stack/OAAPortfolioQuestionnaireStack';

const Stack = createNativeStackNavigator();

type Props = Omit<ComponentProps<typeof RetakePortfolioQuestionnaireContainer>, 'children'>;

/** For clients with a managed portfolio who want to answer the questions again. */
export const RetakePortfolioQuestionnaireStack = (props: Props) => (
  <RetakePortfolioQuestionnaireContainer {...props}>
    <Stack.Navigator {...stackProps}>
      <Stack.Screen
        name={RetakePortfolioQuestionnaireRoute.RetakePortfolioQuestionnaireStack}
        component={OAAPortfolioQuestionnaireStack}
      />
      <Stack.Group {...modalGroupProps}>
        <Stack.Screen name={OaaModalRoute.GenericError} component={GenericError} />
        <Stack.Screen name={OaaModalRoute.SaveAndFinishLater} component={SaveAndFinishLater} />
        <Stack.Screen name={OaaModalRoute.Help} component={Help} />
      </Stack.Group>
    </Stack.Navigator>
  </RetakePortfolioQuestionnaireContainer>
);
