/*
 * Implements the file methods with expo-file-system. Addresses from callers go through `toAddress`
 * first, so plain paths work as well as `file:` addresses.
 */
import { Directory, File, Paths } from 'expo-file-system';
import { toAddress } from './toAddress';
import type { Files, UseFileSource } from './types';

export type { FileInfo } from './types';

export const files: Files = {
  documents: Paths.document.uri.replace(/\/$/, ''),
  async makeDirectory(uri) {
    new Directory(toAddress(uri)).create({ intermediates: true, idempotent: true });
  },
  async move(from, to) {
    await new File(toAddress(from)).move(new File(toAddress(to)), { overwrite: true });
  },
  async getInfo(uri) {
    const { exists, size } = new File(toAddress(uri));
    // A missing file counts as 0 bytes, whatever size the library gives for it.
    return { exists, size: exists ? size : 0 };
  },
  readAsBase64: (uri) => new File(toAddress(uri)).base64(),
  async remove(uri) {
    const file = new File(toAddress(uri));
    if (file.exists) file.delete();
  },
  async removeCopies() {
    // These cache folders are deleted whole, with everything in them; one that doesn't exist is
    // skipped.
    for (const name of ['Camera', 'ImagePicker', 'DocumentPicker', 'ImageManipulator']) {
      const folder = new Directory(Paths.cache, name);
      if (folder.exists) folder.delete();
    }
  },
};

/**
 * The phone loads a file by its address, so nothing is read first and the result is there at once.
 */
export const useFileSource: UseFileSource = (uri) => (uri ? toAddress(uri) : undefined);
