export { MarkedText } from './MarkedText';
export {
  initTranslations,
  type TranslationTree,
  translate,
  translateList,
  useTranslation,
} from './translation';
