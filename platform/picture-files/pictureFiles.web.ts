export const getPicturesFolder = () => '';

// Nothing that a browser keeps is safe enough for somebody's passport.
const pictures = new Map<string, string>();

export async function savePicture(path: string, base64: string) {
  pictures.set(path, base64);
}

export async function readPicture(path: string) {
  const picture = pictures.get(path);
  if (picture === undefined) throw new Error('There is no such picture.');
  return picture;
}

export async function removePicture(path: string) {
  pictures.delete(path);
}
