export {
  createIllustration,
  type IllustrationProps,
} from './createIllustration';
export { Illustration } from './Illustration';
export { type IllustrationName, illustrations } from './illustrations';
