export { MarkedText } from './MarkedText';
export { type KeyTree, nameTexts } from './nameTexts';
export {
  initTranslations,
  type TranslationTree,
  translate,
  translateList,
  useTranslation,
} from './translation';
