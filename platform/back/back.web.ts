const handlers: (() => boolean)[] = [];

function onKey(event: KeyboardEvent) {
  // An open alert takes the key for itself.
  if (event.key !== 'Escape' || document.querySelector('dialog[open]')) return;
  if (handlers.toReversed().some((handler) => handler())) event.preventDefault();
}

/** Escape is the back button. */
export function onBack(handler: () => boolean) {
  if (!handlers.length) window.addEventListener('keydown', onKey);
  handlers.push(handler);
  return () => {
    const at = handlers.lastIndexOf(handler);
    if (at >= 0) handlers.splice(at, 1);
    if (!handlers.length) window.removeEventListener('keydown', onKey);
  };
}
