export { MarkedText } from './MarkedText';
export { type KeyTree, nameTexts } from './nameTexts';
export {
  addTexts,
  initTranslations,
  type TranslationTree,
  translate,
  translateList,
  useTranslation,
} from './translation';
