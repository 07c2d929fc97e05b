import {
  getDownloadURL,
  getStorage,
  putFile,
  ref,
  setMaxOperationRetryTime,
  setMaxUploadRetryTime,
  uploadBytesResumable,
} from '@react-native-firebase/storage';
import type { CloudStorage } from './types';

export type { CloudStorage } from './types';

export const cloudStorage: CloudStorage = {
  async setRetryTime(limit) {
    await setMaxUploadRetryTime(getStorage(), limit);
    await setMaxOperationRetryTime(getStorage(), limit);
  },
  async uploadFile(path, localUri) {
    await putFile(ref(getStorage(), path), localUri);
  },
  async uploadBytes(path, bytes) {
    await uploadBytesResumable(ref(getStorage(), path), bytes);
  },
  getDownloadUrl: (path) => getDownloadURL(ref(getStorage(), path)),
};
