export {
  createGlyph,
  createIllustration,
  type IllustrationProps,
  type ThemedDrawing,
} from './createIllustration';
export { Illustration } from './Illustration';
export { type IllustrationName, illustrations } from './illustrations';
