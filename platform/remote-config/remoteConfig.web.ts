const TIMEOUT = 10_000;

export async function fetchValues(): Promise<Record<string, string>> {
  const reply = await window.fetch('/remote-config', {
    signal: AbortSignal.timeout(TIMEOUT),
  });
  if (!reply.ok) throw new Error(`Remote configuration: ${reply.status}`);
  const values: Record<string, unknown> = await reply.json();
  return Object.fromEntries(
    Object.entries(values).filter(
      (entry): entry is [string, string] => typeof entry[1] === 'string',
    ),
  );
}
