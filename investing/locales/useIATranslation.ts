import { t } from './keys';

const translation = { t };

/** The same `t`, for whoever asks for it by a hook. */
export const useIATranslation = () => translation;
