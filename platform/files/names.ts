const TYPES: Record<string, string> = { pdf: 'application/pdf', zip: 'application/zip' };

/** Names come from accounts and documents: none may lead out of its folder. */
export const safeName = (name: string) =>
  name.replace(/[^\p{L}\p{N} _.-]/gu, '_').replace(/^\.+/, '') || 'document';

/** Told by the name, not by the server: nothing that it sends is ever opened as a page. */
export const typeOf = (name: string) =>
  TYPES[name.slice(name.lastIndexOf('.') + 1).toLowerCase()] ?? 'application/octet-stream';
