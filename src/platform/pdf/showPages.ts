import { getDocument, type PDFPageProxy } from 'pdfjs-dist';

/** Fills the container with the document's pages; each is drawn when it comes near. */
export async function showPages(container: HTMLElement, address: string, end: AbortSignal) {
  // Once it is loaded, the library finds its worker by itself.
  await import('pdfjs-dist/build/pdf.worker.mjs');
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
        watcher.unobserve(target);
        // A page that can't be drawn stays white between the others.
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
    canvas.style.cssText = `display: block; width: 100%; aspect-ratio: ${width} / ${height}; margin-bottom: 8px; background: #fff`;
    container.append(canvas);
    if (number === 1) await draw(page, canvas);
    else {
      pages.set(canvas, page);
      watcher.observe(canvas);
    }
  }
}

async function draw(page: PDFPageProxy, canvas: HTMLCanvasElement): Promise<void> {
  const density = Math.min(2, window.devicePixelRatio);
  const scale = (canvas.clientWidth * density) / page.getViewport({ scale: 1 }).width;
  const viewport = page.getViewport({ scale });
  canvas.width = viewport.width;
  canvas.height = viewport.height;
  await page.render({ canvas, viewport }).promise;
}
