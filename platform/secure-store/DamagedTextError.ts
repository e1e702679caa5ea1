/** The key is the right one and does not open the text: nobody ever will. */
export class DamagedTextError extends Error {}
