/** Every record of the world has a plain number, so that a test can name it. */
export const id = (number: number) => `00000000-0000-4000-8000-${String(number).padStart(12, '0')}`;
