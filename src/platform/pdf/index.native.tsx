import { useEffect, useState } from 'react';
import BlobUtil from 'react-native-blob-util';
import Pdf from 'react-native-pdf';
import { useFileSource } from '@/platform/files';
import { mayShow, refusal } from './mayShow';
import type { PdfViewProps } from './types';

/** Shows the pages of a PDF. Users can enlarge them. */
export function PdfView({ uri, onLoad, onError, style }: PdfViewProps) {
  const source = useFileSource(mayShow(uri) ? uri : null);
  const cacheFileName = useOwnCopy();

  // biome-ignore lint/correctness/useExhaustiveDependencies: reported once for each address
  useEffect(() => {
    if (!mayShow(uri)) onError(refusal());
  }, [uri]);

  if (!source) return null;
  return (
    <Pdf
      source={{ uri: source, cache: false, cacheFileName }}
      trustAllCerts={false}
      fitPolicy={0}
      onLoadComplete={() => onLoad?.()}
      onError={onError}
      style={[{ flex: 1, backgroundColor: 'transparent' }, style]}
    />
  );
}

/** The address for the library's copy of the document. It is deleted when the view closes. */
function useOwnCopy(): string {
  const [name] = useState(() => `document-${Date.now()}.pdf`);
  useEffect(
    () => () => {
      BlobUtil.fs.unlink(`${BlobUtil.fs.dirs.CacheDir}/${name}`).catch(() => undefined);
    },
    [name],
  );
  return name;
}
