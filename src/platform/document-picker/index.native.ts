import { getDocumentAsync } from 'expo-document-picker';
import type { DocumentPicker } from './types';

export type { PickedDocument } from './types';

export const documentPicker: DocumentPicker = {
  async pick(mimeType) {
    const { assets } = await getDocumentAsync({ type: mimeType, copyToCacheDirectory: true });
    const file = assets?.[0];
    return file
      ? { uri: file.uri, copyUri: file.uri, name: file.name, size: file.size ?? null }
      : null;
  },
};
