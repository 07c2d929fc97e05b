import { AccessHandlePoolVFS as Disk } from 'expo-sqlite/web/wa-sqlite/AccessHandlePoolVFS';
import { MemoryVFS } from 'expo-sqlite/web/wa-sqlite/MemoryVFS';

/**
 * Replaces a file of expo-sqlite. Browsers give the files of the databases to one tab only. At addresses
 * other than localhost without https, and in some private windows, there are no such files. The library
 * would then fail, so the databases are in memory until the page closes.
 */
export const AccessHandlePoolVFS = {
  async create(name, module) {
    // After a reload, the old page can hold the files for two more seconds.
    for (let tries = 0; tries < 22; tries++) {
      const disk = new Disk(name, module);
      try {
        // Only one tab at a time, because otherwise two new tabs could each create files of their own.
        await navigator.locks.request(name, () => disk.isReady());
        return disk;
      } catch (error) {
        if (error.name !== 'NoModificationAllowedError') break;
        await new Promise((resolve) => setTimeout(resolve, 100));
        // It may hold some of the files, which the next try needs.
        disk.close();
      }
    }
    return MemoryVFS.create(name, module);
  },
};
