import { collection, doc, getFirestore, runTransaction } from '@react-native-firebase/firestore';
import { deviceSimulatorUrl } from '@/settings';
import { sandboxDocuments } from './sandboxDocuments';
import type { CloudDocuments } from './types';

const firebaseDocuments: CloudDocuments = {
  async add(name, document) {
    const store = getFirestore();
    // Only a transaction fails without a connection; other writes would be stored and sent later.
    await runTransaction(store, async (transaction) => {
      transaction.set(doc(collection(store, name)), document);
    });
  },
};

export const cloudDocuments = deviceSimulatorUrl ? sandboxDocuments : firebaseDocuments;
