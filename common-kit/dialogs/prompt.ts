import { alert } from '@tolvar/platform/alert';

type Question = { msg: string; confirmText: string; cancelText: string };

/** Resolves when the client confirms, rejects when they don't. */
export const prompt = ({ msg, confirmText, cancelText }: Question) =>
  new Promise<void>((resolve, reject) => {
    alert('', msg, [
      { text: cancelText, style: 'cancel', onPress: () => reject(new Error('cancelled')) },
      { text: confirmText, onPress: resolve },
    ]);
  });
