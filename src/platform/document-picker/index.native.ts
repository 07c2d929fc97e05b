import { getDocumentAsync } from 'expo-document-picker';
import { files } from '@/platform/files';
import type { DocumentPicker } from './types';

export type { PickedDocument } from './types';

export const documentPicker: DocumentPicker = {
  async pick(mimeType) {
    const { assets } = await getDocumentAsync({ type: mimeType, copyToCacheDirectory: true });
    const file = assets?.[0];
    if (!file) return null;
    // Android also offers PDFs whose name has no ending. The app knows the type of a file by its ending.
    const ending = `.${mimeType.split('/')[1]}`;
    const uri = file.uri.toLowerCase().endsWith(ending) ? file.uri : `${file.uri}${ending}`;
    if (uri !== file.uri) await files.move(file.uri, uri);
    return { uri, name: file.name, size: file.size ?? null };
  },
};
