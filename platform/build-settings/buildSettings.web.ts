/** The server that sends the page puts them into it. */
export function readBuildSettings(): Record<string, string> {
  const text = document.getElementById('build-settings')?.textContent;
  return text ? JSON.parse(text) : {};
}
