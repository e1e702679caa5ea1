/** The accented letters that the firm's systems can print on a statement. */
const ACCENTED = 'ŠŽšžŸÀÁÃÄÅÆÇÈÉÊËÌÍÎÏÐÑÒÓÔÕÖØÙÚÛÜŪÝÞßàáâãäåæçèéêëìíîïðñòóôõöøùúûüūýþÿ';

/** What may stand in a word of a client, as the inside of a pattern's brackets. */
export const WORD_CHARACTERS = `a-zA-Z\\s'${ACCENTED}-`;

/** What may stand in the name of a place. */
export const PLACE_CHARACTERS = `a-zA-Z.'& Â${ACCENTED}-`;

/** What may stand in the name of a street or a firm. */
export const FIRM_CHARACTERS = `0-9${PLACE_CHARACTERS}`;

/** Keyboards and other apps write a curly apostrophe, which the firm can't print. */
export const toPlainApostrophes = (text: string) => text.replaceAll('’', "'");
