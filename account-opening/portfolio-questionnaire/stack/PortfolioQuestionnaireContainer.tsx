import { Freeze } from '@tolvar/common-kit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OaaLoading } from '../../feedback';
import { ConflictDialogProvider } from '../conflicts/ConflictDialogProvider';
import { PortfolioQuestionnaireContextProvider } from '../state/context';
import { usePortfolioQuestionnaireContainer } from './usePortfolioQuestionnaireContainer';

/** Holds the answers for as long as the client is in the questionnaire. */
export function PortfolioQuestionnaireContainer({ children }: { children: ReactNode }) {
  const { value, extraValue, isLoading, showGenericError } = usePortfolioQuestionnaireContainer();
  return (
    <>
      <Freeze freeze={isLoading || showGenericError} placeholder={<OaaLoading />}>
        <PortfolioQuestionnaireContextProvider initialValue={value} extraValue={extraValue}>
          <ConflictDialogProvider>{children}</ConflictDialogProvider>
        </PortfolioQuestionnaireContextProvider>
      </Freeze>
      {isLoading && !showGenericError && (
        <View style={StyleSheet.absoluteFill}>
          <OaaLoading />
        </View>
      )}
    </>
  );
}
