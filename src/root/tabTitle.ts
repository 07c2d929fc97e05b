/** How often the title may change at most, in milliseconds. */
const PAUSE = 200;

/** Names the browser's tab after the heading that people see, such as "Meus dados – tavelmira". */
export function followHeadings(): () => void {
  const app = document.title;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const look = () => {
    timer = undefined;
    const heading = [...document.querySelectorAll('h1')].find(isSeen)?.textContent;
    document.title = heading ? `${heading} – ${app}` : app;
  };
  const observer = new MutationObserver(() => {
    timer ??= setTimeout(look, PAUSE);
  });
  observer.observe(document.body, { childList: true, subtree: true, attributes: true });
  return () => {
    observer.disconnect();
    clearTimeout(timer);
  };
}

const isSeen = (heading: HTMLElement) =>
  Boolean(heading.textContent) &&
  heading.checkVisibility() &&
  !heading.closest('[aria-hidden=true]');
