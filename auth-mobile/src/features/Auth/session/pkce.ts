import { getRandomValues, sha256 } from '@tolvar/platform/random';

const VERIFIER_BYTES = 32;

const toBase64Url = (bytes: Uint8Array) =>
  btoa(String.fromCharCode(...bytes))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '');

const createCodeVerifier = () => toBase64Url(getRandomValues(new Uint8Array(VERIFIER_BYTES)));

const createCodeChallenge = (verifier: string) => toBase64Url(sha256(verifier));

export type PkcePair = { codeVerifier: string; codeChallenge: string };

export function getPkceFlow(): PkcePair {
  const codeVerifier = createCodeVerifier();
  return { codeVerifier, codeChallenge: createCodeChallenge(codeVerifier) };
}
