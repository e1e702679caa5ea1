import { isBlurred } from './isBlurred';
import { type CameraProps, LONGEST_SIDE, type Picture, QUALITY } from './picture';

type Size = [width: number, height: number];

/** How light each pixel is, from 0 to 255. */
function toLightness(pixels: Uint8ClampedArray) {
  const lightness = new Uint8ClampedArray(pixels.length / 4);
  for (let at = 0; at < lightness.length; at += 1) {
    const red = at * 4;
    const sum = (pixels[red] ?? 0) + 2 * (pixels[red + 1] ?? 0) + (pixels[red + 2] ?? 0);
    lightness[at] = sum / 4;
  }
  return lightness;
}

export async function toPicture(
  source: CanvasImageSource,
  [width, height]: Size,
  side: CameraProps['side'],
): Promise<Picture> {
  const scale = Math.min(1, LONGEST_SIDE / Math.max(width, height));
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(width * scale);
  canvas.height = Math.round(height * scale);
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context) throw new Error('The browser can’t draw.');
  // What is transparent would come out black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.drawImage(source, 0, 0, canvas.width, canvas.height);

  const base64 = canvas.toDataURL('image/jpeg', QUALITY).replace(/^.*,/, '');
  const { data } = context.getImageData(0, 0, canvas.width, canvas.height);
  const lightness = toLightness(data);
  return {
    base64,
    isBlurred: isBlurred(lightness, canvas.width),
    barcode: side === 'back' ? await readBarcode(lightness, canvas) : undefined,
  };
}

/** The reader is big, and only the back of a document needs it. */
async function readBarcode(lightness: Uint8ClampedArray, size: { width: number; height: number }) {
  const { readPdf417 } = await import('./readPdf417.web');
  return readPdf417(lightness, size);
}
