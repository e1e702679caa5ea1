/** The firm's configuration service goes here; until then a phone lives on its defaults. */
export const fetchValues = async (): Promise<Record<string, string>> => ({});
