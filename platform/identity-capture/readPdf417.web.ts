import BinaryBitmap from '@zxing/library/esm/core/BinaryBitmap';
import HybridBinarizer from '@zxing/library/esm/core/common/HybridBinarizer';
import PDF417Reader from '@zxing/library/esm/core/pdf417/PDF417Reader';
import RGBLuminanceSource from '@zxing/library/esm/core/RGBLuminanceSource';

/** Nothing, when there is no such barcode or it can't be read. */
export function readPdf417(
  lightness: Uint8ClampedArray,
  { width, height }: { width: number; height: number },
) {
  const source = new RGBLuminanceSource(lightness, width, height);
  try {
    return new PDF417Reader().decode(new BinaryBitmap(new HybridBinarizer(source))).getText();
  } catch {
    return undefined;
  }
}
