import { addDoc, collection, getFirestore } from '@react-native-firebase/firestore';
import type { CloudDocuments } from './types';

export type { CloudDocuments } from './types';

export const cloudDocuments: CloudDocuments = {
  async add(name, document) {
    await addDoc(collection(getFirestore(), name), document);
  },
};
