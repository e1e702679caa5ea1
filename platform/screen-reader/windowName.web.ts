import { useEffect, useId, useState } from 'react';

export function useWindowName(getWindow: () => unknown) {
  const [opener] = useState(() => document.activeElement);
  const titleId = useId();
  // Another title may take its place while the window is open.
  useEffect(() => {
    const window = getWindow() as HTMLElement;
    const title = window.querySelector('[role="heading"]');
    if (title) {
      title.id ||= titleId;
      window.setAttribute('aria-labelledby', title.id);
    } else if (opener !== document.body) {
      window.ariaLabel = opener && (opener.ariaLabel || opener.textContent);
    }
  });
}
