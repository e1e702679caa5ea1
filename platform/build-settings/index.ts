import { readBuildSettings } from './buildSettings';

/** Texts that come with the build. Development settings rewrite them, so read them at use. */
export const buildSettings: Record<string, string> = readBuildSettings();

/** Only the exact text "true" switches something on. */
export const isOn = (name: string) => buildSettings[name] === 'true';
