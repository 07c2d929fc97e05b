/*
 * Keeps the app's files in the browser through `browserFiles`, after `toAddress` has turned paths
 * into addresses. A page can't load the `file:` address of a kept file, so `useFileSource` reads
 * the content and gives out a temporary `blob:` address, which it revokes when the file changes or
 * the component goes.
 */
import { useEffect, useState } from 'react';
import { browserFiles } from './browserFiles';
import { toAddress } from './toAddress';
import type { Files, UseFileSource } from './types';

export const files: Files = {
  documents: 'file:///documents',
  // The browser's store has no folders: the whole path is the name of the file.
  async makeDirectory() {},
  async move(from, to) {
    // The copy is written before the old file is removed, so a failed read or write leaves the
    // original in place.
    await browserFiles.write(toAddress(to), await browserFiles.read(toAddress(from)));
    await browserFiles.remove(toAddress(from));
  },
  async getInfo(uri) {
    try {
      return { exists: true, size: (await browserFiles.read(toAddress(uri))).size };
    } catch {
      return { exists: false, size: 0 };
    }
  },
  async readAsBase64(uri) {
    const content = await browserFiles.read(toAddress(uri));
    const bytes = new Uint8Array(await content.arrayBuffer());
    // `btoa` takes only characters up to code 255, so each byte becomes one character first.
    return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
  },
  remove: (uri) => browserFiles.remove(toAddress(uri)),
  // They are gone when the page closes.
  async removeCopies() {},
};

export const useFileSource: UseFileSource = (uri) => {
  const address = uri ? toAddress(uri) : undefined;
  const isKept = address?.startsWith('file:');
  const [source, setSource] = useState<{ address: string; shown: string }>();

  useEffect(() => {
    if (!address || !isKept) return;
    let shown: string | undefined;
    let isWanted = true;
    browserFiles
      .read(address)
      .then((content) => browserFiles.toAddress(content, address.replace(/.*\//, '')))
      // If the file is missing, the picture or document that shows it reports the error.
      .catch(() => address)
      .then((found) => {
        // If the cleanup ran during the read, it didn't know the new address yet, so that address
        // is revoked here instead.
        if (isWanted) setSource({ address, shown: found });
        else if (found !== address) browserFiles.remove(found);
        shown = found;
      });
    return () => {
      isWanted = false;
      // After a failed read `shown` is the kept file's own address, and removing that would delete
      // the stored file.
      if (shown && shown !== address) browserFiles.remove(shown);
    };
  }, [address, isKept]);

  if (!isKept) return address;
  // Right after a change of `uri` the state still holds the previous file, so it counts only if
  // its address matches.
  return source?.address === address ? source?.shown : undefined;
};
