export { COMMON, commonTexts } from './commonLocales';
export { MarkedText } from './MarkedText';
export { type ListKey, nameTexts, type TextKey } from './nameTexts';
export {
  addTexts,
  initTranslations,
  type TranslationTree,
  t,
  textOf,
  translate,
  translateList,
  useTranslation,
} from './translation';
