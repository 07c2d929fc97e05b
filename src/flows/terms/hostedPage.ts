/** The id of every heading of the page, by which its parts are found. */
const PART_ID = 'this-is-an-h4-example';

/** Reads the position of a part from a number or a text. Gives undefined if it is no whole number. */
export function partIndex(part: unknown): number | undefined {
  const isIndex = (typeof part === 'number' || typeof part === 'string') && /^\d+$/.test(`${part}`);
  return isIndex ? Number(part) : undefined;
}

/** A script for the page that scrolls to a part, even if the part appears after the page has loaded. */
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
