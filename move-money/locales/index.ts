import { en } from './en';

export const moveMoneyTranslations = { en };
