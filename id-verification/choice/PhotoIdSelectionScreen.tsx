import { type BottomSheetRef, useScreenNavigation } from '@tolvar/common-kit';
import { type ReactNode, useRef } from 'react';
import { ScrollingScreen } from '../components/ScrollingScreen';
import { DocumentsTypes } from '../documents/documentsTypes';
import { useAnalytics } from '../hooks/useAnalytics';
import { GAIDVerificationScreenNames, IdVerificationRoute } from '../model/routes';
import { IdVerificationState } from '../state/IdVerificationState';
import { PhotoIdSelection } from './PhotoIdSelection';
import { SkipForNow } from './SkipForNow';

type Props = {
  header: ReactNode;
  /** Without it nobody can leave the verification for later. */
  onSkip?: () => void;
};

/** Where the verification begins. */
export function PhotoIdSelectionScreen({ header, onSkip }: Props) {
  const { goOn } = useScreenNavigation();
  const { logView } = useAnalytics();
  const sheet = useRef<BottomSheetRef>(null);
  const closeSheet = () => sheet.current?.close();

  const choose = (type: DocumentsTypes) => {
    IdVerificationState.setSelectedPhotoId(type);
    const { Passport, FrontId } = IdVerificationRoute;
    goOn(type === DocumentsTypes.PASSPORT ? Passport : FrontId);
  };
  const askToSkip = () => {
    sheet.current?.open();
    logView(GAIDVerificationScreenNames.PhotoIdSelectionSkip);
  };

  return (
    <>
      <ScrollingScreen header={header} allowAnalytic={false}>
        <PhotoIdSelection
          onPress={choose}
          onOtherIdPress={() => goOn(IdVerificationRoute.OtherPhotoIdSelection)}
          onSkip={onSkip && askToSkip}
        />
      </ScrollingScreen>
      {onSkip && (
        <SkipForNow
          ref={sheet}
          onSubmit={() => {
            onSkip();
            closeSheet();
          }}
          onBack={closeSheet}
        />
      )}
    </>
  );
}
