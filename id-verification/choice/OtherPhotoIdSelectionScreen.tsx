import { useFetch, useMount, useScreenNavigation } from '@tolvar/common-kit';
import { GenericErrorModal, LoadingScreen } from '@tolvar/common-kit/shell-widgets';
import { translate } from '@tolvar/common-kit/translation';
import { Button, RadioButton, RadioButtonErrorMessage, Typography } from '@tolvar/design-system';
import { type ReactNode, useState } from 'react';
import { ChoicePage } from '../components/ChoicePage';
import { ScrollingScreen } from '../components/ScrollingScreen';
import type { DocumentType } from '../documents/documentsTypes';
import { useIdVerificationContext } from '../IdVerificationProvider';
import { LOCALES } from '../locales/keys';
import { IdVerificationRoute } from '../model/routes';
import { fetchDocumentsTypes, IdVerificationState } from '../state/IdVerificationState';

const texts = LOCALES.otherPhotoIdSelection;
const TEST_ID = 'other-photo-id-selection';

/** The documents that the firm takes beside driver's licence and passport. */
export function OtherPhotoIdSelectionScreen({ header }: { header: ReactNode }) {
  const { idVerificationService } = useIdVerificationContext();
  const { goOn, goBack } = useScreenNavigation();
  const [{ data: types, isInitialCallDone, isLoading }, load] = useFetch(async () => {
    await fetchDocumentsTypes(idVerificationService);
    return IdVerificationState.otherDocumentsTypes;
  });
  useMount(() => void load());
  const [chosen, setChosen] = useState<DocumentType>();
  const [hasError, setHasError] = useState(false);

  const submit = () => {
    if (!chosen) return setHasError(true);
    IdVerificationState.setSelectedPhotoId(chosen.type);
    goOn(IdVerificationRoute.FrontId);
  };

  if (!types) {
    return (
      <>
        <LoadingScreen isLoading={!isInitialCallDone} />
        <GenericErrorModal
          isVisible={isInitialCallDone}
          onSubmit={load}
          isLoadingSubmit={isLoading}
          onClose={goBack}
        />
      </>
    );
  }
  return (
    <ScrollingScreen header={header}>
      <ChoicePage
        testID={TEST_ID}
        footer={
          <Button
            title={translate(texts.button)}
            onPress={submit}
            testID={`${TEST_ID}-submit-button`}
          />
        }
      >
        <Typography variant="DisplayS" role="heading">
          {translate(texts.title)}
        </Typography>
        {types.map((one) => (
          <RadioButton
            key={one.type}
            label={translate(LOCALES.documentLabel[one.type])}
            isActive={one === chosen}
            hasError={hasError}
            onPress={() => {
              setChosen(one);
              setHasError(false);
            }}
            testID={`${TEST_ID}-radio-button-${one.type}`}
          />
        ))}
        {hasError && (
          <RadioButtonErrorMessage
            label={translate(texts.emptyError)}
            testID={`${TEST_ID}-error-message`}
          />
        )}
      </ChoicePage>
    </ScrollingScreen>
  );
}
