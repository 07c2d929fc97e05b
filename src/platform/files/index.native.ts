import { File } from 'expo-file-system';
import type { Files } from './types';

export type { FileInfo, Files } from './types';

export const files: Files = {
  async getInfo(uri) {
    const { exists, size } = new File(uri);
    return { exists, size: exists ? size : 0 };
  },
  readAsBase64: (uri) => new File(uri).base64(),
  async remove(uri) {
    const file = new File(uri);
    if (file.exists) file.delete();
  },
};
