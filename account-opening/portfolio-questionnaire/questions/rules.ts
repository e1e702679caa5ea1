import type { FormRule } from '@tolvar/common-kit/forms';
import type { TextKey } from '@tolvar/common-kit/translation';

/** Letters of the firm's languages, digits and plain punctuation, in one line. */
const PLAIN_TEXT =
  /^[A-Za-z0-9-ŠŽšžŸÀÁÂÃÄÅÆÇÈÉÊËÌÍÎÏÐÑÒÓÔÕÖØÙÚÛÜÝÞßàáâãäåæçèéêëìíîïðñòóôõöøùúûüýþÿ.,;'‘’ ]*$/;

export const isPlainText = (text = '') => PLAIN_TEXT.test(text.trim());

export const isOneOf = (choices: Readonly<Record<string, string>>, choice?: string) =>
  choice !== undefined && Object.values(choices).includes(choice);

/** The question has to be answered with one of its choices. */
export const requireChoice = <Name extends string>(
  field: Name,
  choices: Readonly<Record<string, string>>,
  message: TextKey,
): FormRule<{ [Key in Name]?: string }> => ({
  field,
  test: (values) => isOneOf(choices, values[field]),
  message,
});
