/*
 * Shows a PDF in a scrolling view on the web. A permitted address becomes a source, and an effect
 * loads the drawing code and fills the view's element; a refused address is reported as an error
 * instead.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFileSource } from '@/platform/files';
import { mayShow, refusal } from './mayShow';
import type { PdfViewProps } from './types';

/** Shows the pages of a PDF. */
export function PdfView({ uri, style, ...listeners }: PdfViewProps) {
  const view = useRef<View>(null);
  const source = useFileSource(mayShow(uri) ? uri : null);
  // The effects depend on the address alone, so new callbacks don't load the document again.
  const latest = useRef(listeners);
  latest.current = listeners;

  useEffect(() => {
    if (!mayShow(uri)) latest.current.onError(refusal());
  }, [uri]);

  useEffect(() => {
    const container: unknown = view.current;
    if (!source || typeof HTMLElement === 'undefined' || !(container instanceof HTMLElement))
      return;
    const end = new AbortController();
    import('./showPages')
      .then(({ showPages }) => showPages(container, source, end.signal))
      .then(
        () => end.signal.aborted || latest.current.onLoad?.(),
        (error) => end.signal.aborted || latest.current.onError(error),
      );
    // A new source or closing the view ends the old run, whose late result is then reported to
    // nobody.
    return () => end.abort();
  }, [source]);

  return <View ref={view} style={[styles.pages, style]} />;
}

const styles = StyleSheet.create({ pages: { flex: 1, overflow: 'scroll' } });
