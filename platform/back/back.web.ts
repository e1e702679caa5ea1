const handlers: (() => boolean)[] = [];

/** An alert or a modal window takes the key for itself. */
const hasOpenWindow = () => !!document.querySelector('dialog[open], [aria-modal="true"]');

function onKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing || hasOpenWindow()) return;
  if (handlers.toReversed().some((handler) => handler())) event.preventDefault();
}

/** The drawer, which listens to the page's body, would close beneath what is open over it. */
function onKeyUp(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.target === document) return;
  event.stopPropagation();
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
}

function add(handler: () => boolean, at: number) {
  if (!handlers.length) {
    // A text field keeps its keys from whoever is asked after it.
    window.addEventListener('keydown', onKeyDown, true);
    window.addEventListener('keyup', onKeyUp, true);
  }
  handlers.splice(at, 0, handler);
  return () => {
    const index = handlers.lastIndexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
    if (handlers.length) return;
    window.removeEventListener('keydown', onKeyDown, true);
    window.removeEventListener('keyup', onKeyUp, true);
  };
}

/** Escape is the back button. */
export const onBack = (handler: () => boolean) => add(handler, handlers.length);

/** Asked when nobody else takes the press. */
export const onUnclaimedBack = (handler: () => boolean) => add(handler, 0);
