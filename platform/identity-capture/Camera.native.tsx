import { CameraView } from 'expo-camera';
import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { type CameraProps, LONGEST_SIDE, type Picture, QUALITY } from './picture';

/** The phone's library of pictures is no place for an ID. */
export const CAN_CHOOSE_PICTURE: boolean = false;
export const choosePicture = async (_side: CameraProps['side']): Promise<Picture | null> => null;

const remove = (uri: string) => {
  const file = new File(uri);
  if (file.exists) file.delete();
};

async function toJpeg(uri: string, isLandscape: boolean) {
  const length = isLandscape ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE };
  const smaller = await ImageManipulator.manipulate(uri).resize(length).renderAsync();
  const saved = await smaller.saveAsync({
    base64: true,
    compress: QUALITY,
    format: SaveFormat.JPEG,
  });
  remove(saved.uri);
  if (!saved.base64) throw new Error('The picture came without its content.');
  return saved.base64;
}

export function Camera({ ref, side, onReady, onProblem }: CameraProps) {
  const camera = useRef<CameraView>(null);
  const barcode = useRef<string>(undefined);
  useImperativeHandle(ref, () => ({
    async takePicture() {
      const taken = await camera.current?.takePictureAsync({ shutterSound: false });
      if (!taken) throw new Error('The camera gave no picture.');
      try {
        const base64 = await toJpeg(taken.uri, taken.width > taken.height);
        return { base64, barcode: barcode.current };
      } finally {
        remove(taken.uri);
      }
    },
  }));
  return (
    <CameraView
      ref={camera}
      style={StyleSheet.absoluteFill}
      facing={side === 'face' ? 'front' : 'back'}
      onCameraReady={onReady}
      onMountError={() => onProblem('broken')}
      barcodeScannerSettings={{ barcodeTypes: ['pdf417'] }}
      onBarcodeScanned={
        side === 'back'
          ? ({ data }) => {
              barcode.current = data;
            }
          : undefined
      }
    />
  );
}
