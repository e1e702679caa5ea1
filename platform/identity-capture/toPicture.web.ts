import { isBlurred } from './isBlurred';
import { type CameraProps, LONGEST_SIDE, type Picture, QUALITY } from './picture';

type Size = [width: number, height: number];

const SMALL = 800;

function draw(source: CanvasImageSource, [width, height]: Size, longestSide: number) {
  const scale = Math.min(1, longestSide / Math.max(width, height));
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(width * scale);
  canvas.height = Math.round(height * scale);
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context) throw new Error('The browser can’t draw.');
  // What is transparent would come out black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.drawImage(source, 0, 0, canvas.width, canvas.height);
  return { canvas, context };
}

/** How light each pixel is, from 0 to 255. */
function getLightness({ canvas, context }: ReturnType<typeof draw>) {
  const { data } = context.getImageData(0, 0, canvas.width, canvas.height);
  const lightness = new Uint8ClampedArray(data.length / 4);
  for (let at = 0; at < lightness.length; at += 1) {
    const red = at * 4;
    lightness[at] = ((data[red] ?? 0) + 2 * (data[red + 1] ?? 0) + (data[red + 2] ?? 0)) / 4;
  }
  return lightness;
}

export async function toPicture(
  source: CanvasImageSource,
  size: Size,
  side: CameraProps['side'],
): Promise<Picture> {
  const drawn = draw(source, size, LONGEST_SIDE);
  const small = draw(source, size, SMALL);
  return {
    base64: drawn.canvas.toDataURL('image/jpeg', QUALITY).replace(/^.*,/, ''),
    isBlurred: isBlurred(getLightness(small), small.canvas.width),
    barcode: side === 'back' ? await readBarcode(drawn) : undefined,
  };
}

async function readBarcode(drawn: ReturnType<typeof draw>) {
  // The reader is big, and only the back of a document needs it.
  const { readPdf417 } = await import('./readPdf417.web');
  return readPdf417(getLightness(drawn), drawn.canvas);
}
