/*
 * Loads a document with pdf.js and adds one canvas for each page in order. The first page is drawn
 * at once, the others when an observer finds them near the visible part. The abort signal empties
 * the container, ends the loading and stops the observer.
 */
import { getDocument, type PDFPageProxy } from 'pdfjs-dist';

/** Puts the pages of a document into the container. Each is drawn when it is nearly visible. */
export async function showPages(container: HTMLElement, address: string, end: AbortSignal) {
  // After this import the library finds its worker.
  await import('pdfjs-dist/build/pdf.worker.mjs');
  // The fragment isn't part of the file: "a.pdf#page=3" loads "a.pdf".
  const loading = getDocument({ url: address.replace(/#.*/, ''), isEvalSupported: false });
  end.addEventListener('abort', () => {
    container.replaceChildren();
    void loading.destroy();
  });

  const file = await loading.promise;
  const pages = new Map<Element, PDFPageProxy>();
  const watcher = new IntersectionObserver(
    (entries) => {
      for (const { target, isIntersecting } of entries) {
        const page = pages.get(target);
        if (!isIntersecting || !page || !(target instanceof HTMLCanvasElement)) continue;
        // Each page is drawn once, however often it scrolls into view.
        watcher.unobserve(target);
        // A page that can't be drawn stays white.
        draw(page, target).catch(() => undefined);
      }
    },
    { root: container, rootMargin: '100%' },
  );
  end.addEventListener('abort', () => watcher.disconnect());

  for (let number = 1; number <= file.numPages && !end.aborted; number += 1) {
    const page = await file.getPage(number);
    const { width, height } = page.getViewport({ scale: 1 });
    const canvas = document.createElement('canvas');
    // The aspect ratio reserves the page's height before it is drawn. Without it, the observer
    // would judge wrong positions.
    canvas.style.cssText = `display: block; width: 100%; aspect-ratio: ${width} / ${height}; margin-bottom: 8px; background: #fff`;
    container.append(canvas);
    // If the first page can't be drawn, the whole call fails, unlike for later pages.
    if (number === 1) await draw(page, canvas);
    else {
      pages.set(canvas, page);
      watcher.observe(canvas);
    }
  }
}

async function draw(page: PDFPageProxy, canvas: HTMLCanvasElement): Promise<void> {
  const density = Math.min(2, window.devicePixelRatio);
  // In a view 400 wide at density 2, a page 600 wide gets the scale 800 / 600, so the canvas is
  // 800 pixels wide.
  const scale = (canvas.clientWidth * density) / page.getViewport({ scale: 1 }).width;
  const viewport = page.getViewport({ scale });
  canvas.width = viewport.width;
  canvas.height = viewport.height;
  await page.render({ canvas, viewport }).promise;
}
