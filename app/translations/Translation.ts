import { authLocales, leadCreationLocales, settingsLocales } from '@tolvar/auth-mobile';
import { initTranslations } from '@tolvar/common-kit/translation';
import type { TranslationsManager } from '../registries/translationsManager';
import { commonLocales } from './common';
import { engineTexts } from './keys';

const LANGUAGE = 'en';

/** Puts every text in force that is registered by now; a later call replaces them all. */
export const Translation = {
  /** Packages above the shell bring groups of its own texts too. */
  initialize(manager: typeof TranslationsManager, engineGroups: Record<string, object> = {}) {
    initTranslations({
      ...manager.generateTranslations(LANGUAGE),
      translation: manager.getBaseTranslations(),
      common: commonLocales.en,
      auth: authLocales.en,
      leadCreation: leadCreationLocales.en,
      settings: settingsLocales.en,
      engine: { ...engineGroups, ...engineTexts },
    });
  },
};
