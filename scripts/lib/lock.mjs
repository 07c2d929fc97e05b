import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

/**
 * Waits until no other process holds the lock file, then takes it. Gives the function that releases the
 * lock. The lock is also released when the process ends.
 * @param {string} path
 * @returns {Promise<() => void>}
 */
export async function lock(path) {
  mkdirSync(dirname(path), { recursive: true });
  for (;;) {
    try {
      // Flushed, because after a power cut an empty file would look like a lock that is held.
      writeFileSync(path, String(process.pid), { flag: 'wx', flush: true });
      break;
    } catch (error) {
      if (error.code !== 'EEXIST') throw error;
      if (isHeld(path)) await wait(200);
      else rmSync(path, { force: true });
    }
  }
  const unlock = () => {
    process.off('exit', unlock);
    rmSync(path, { force: true });
  };
  process.on('exit', unlock);
  return unlock;
}

/** Whether another process has taken the lock and is still running. */
function isHeld(path) {
  try {
    const holder = Number(readFileSync(path, 'utf8'));
    process.kill(holder, 0);
    // In a new container, this process can have the number of one that ended with the old container.
    return holder !== process.pid;
  } catch (error) {
    return error.code === 'EPERM';
  }
}
