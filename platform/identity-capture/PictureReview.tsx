import { Image, StyleSheet } from 'react-native';
import { Page, TextButton } from './controls';
import type { Translate } from './openCapture';
import type { Picture } from './picture';

type Props = { picture: Picture; t: Translate; onUse: () => void; onTakeAgain: () => void };

/** The client judges the picture: nobody else has seen it yet. */
export const PictureReview = ({ picture, t, onUse, onTakeAgain }: Props) => (
  <Page
    background="#000"
    ink="#fff"
    hint={t(picture.isBlurred ? 'blurred' : 'review')}
    buttons={
      <>
        <TextButton title={t('usePicture')} onPress={onUse} testID="camera-page-use" />
        <TextButton
          title={t('takeAgain')}
          ink="#fff"
          onPress={onTakeAgain}
          testID="camera-page-take-again"
        />
      </>
    }
  >
    <Image
      source={{ uri: `data:image/jpeg;base64,${picture.base64}` }}
      resizeMode="contain"
      style={styles.picture}
      testID="camera-page-picture"
    />
  </Page>
);

const styles = StyleSheet.create({ picture: { flex: 1, margin: 16 } });
