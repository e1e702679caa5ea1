import type { PickedFile } from '.';

/** One file of these media types, or null when the client leaves without one. */
export const pickDocument = (types: string[]) =>
  new Promise<PickedFile | null>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = types.join();
    input.addEventListener('cancel', () => resolve(null));
    input.addEventListener('change', () => {
      const file = input.files?.[0];
      if (!file) return resolve(null);
      const { name, type, size } = file;
      resolve({ uri: URL.createObjectURL(file), name, type, size });
    });
    input.click();
  });

/** A browser gives the photo as it is. */
export const pickPhoto = (_quality?: number) => pickDocument(['image/*']);
