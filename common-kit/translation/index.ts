export { MarkedText } from './MarkedText';
export { nameTexts } from './nameTexts';
export {
  addTexts,
  initTranslations,
  type TranslationTree,
  translate,
  translateList,
  useTranslation,
} from './translation';
