/*
 * Stores files with Firebase, or in the sandbox if its address is set; the choice is made once,
 * when the module loads. Firebase takes the local address itself, while the sandbox sends content,
 * so it is given a function that reads the file's bytes.
 */
import {
  getDownloadURL,
  getStorage,
  putFile,
  ref,
  setMaxOperationRetryTime,
  setMaxUploadRetryTime,
  uploadBytesResumable,
} from '@react-native-firebase/storage';
import { File } from 'expo-file-system';
import { toAddress } from '@/platform/files/toAddress';
import { deviceSimulatorUrl } from '@/settings';
import { sandboxStorage } from './sandboxStorage';
import type { CloudStorage } from './types';

const firebaseStorage: CloudStorage = {
  async setRetryTime(limit) {
    await setMaxUploadRetryTime(getStorage(), limit);
    // Uploads have a limit of their own; this one covers operations such as asking for a download
    // address.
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

export const cloudStorage = deviceSimulatorUrl
  ? sandboxStorage((localUri) => new File(toAddress(localUri)).bytes())
  : firebaseStorage;
