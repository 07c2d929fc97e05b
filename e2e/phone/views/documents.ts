import type { Phone } from '../Phone';
import type { Screen, ViewNode } from '../Screen';

export const isDocument = ({ name }: ViewNode): boolean => /PdfView/.test(name);

/** Lets PDF views report the number of their file's pages, or that the file is missing. */
export function openDocuments({ clock, stores }: Phone, screen: Screen): void {
  const shown = new Map<number, unknown>();
  screen.onCommit((views) => {
    for (const view of views) {
      const { path } = view.props;
      if (!isDocument(view) || !path || shown.get(view.tag) === path) continue;
      shown.set(view.tag, path);
      const message = stores.files.has(String(path))
        ? 'loadComplete|2|390|600|[]'
        : 'error|No such file';
      clock.start(() => screen.tell(view, 'topChange', { message }), 0);
    }
  });
}
