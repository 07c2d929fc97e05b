/*
 * Lets the simulated device's `document` setting steer how `chooseFile` finds a file of the wanted
 * type. The file then gets a temporary address that ends with its name.
 */
import { browserFiles } from '@/platform/files/browserFiles';
import { simulatedDevice } from '@/platform/simulated-device';
import { chooseFile } from '@/platform/simulated-device/chooseFile';
import type { DocumentPicker } from './types';

export const documentPicker: DocumentPicker = {
  async pick(mimeType) {
    const { document } = await simulatedDevice.getState();
    const file = await chooseFile(document, mimeType);
    if (!file) return null;
    const uri = browserFiles.toAddress(file, file.name);
    return { uri, name: file.name, size: file.size };
  },
};
