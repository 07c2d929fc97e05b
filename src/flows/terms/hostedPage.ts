/** Mark the parts of a hosted page, in their order. */
const PART_ID = 'this-is-an-h4-example';

/** The index of a part, also from a text; anything but a whole number is none. */
export function partIndex(part: unknown): number | undefined {
  const isIndex = (typeof part === 'number' || typeof part === 'string') && /^\d+$/.test(`${part}`);
  return isIndex ? Number(part) : undefined;
}

/** Runs in the page. The part may appear a little after the page has loaded. */
export const scrollToPart = (part: number) => `(() => {
  try {
    const tryScroll = () => {
      const element = document.querySelectorAll('[id="${PART_ID}"]')[${part}];
      if (element) element.scrollIntoView({ behavior: 'smooth', block: 'start' });
      return Boolean(element);
    };
    if (tryScroll()) return;
    const observer = new MutationObserver(() => {
      if (tryScroll()) stop();
    });
    const stop = () => {
      observer.disconnect();
      clearTimeout(timer);
    };
    const timer = setTimeout(() => {
      tryScroll();
      stop();
    }, 5000);
    observer.observe(document.body || document.documentElement, { childList: true, subtree: true });
  } catch {}
})()`;
