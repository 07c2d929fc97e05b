/*
 * Keeps the app's entries, secrets and files in the maps of the phone's stores. AsyncStorage
 * answers through callbacks on the phone's clock, and the secure store through promises. File and
 * directory objects hold only an address and look into the shared map of files at each use, so
 * they notice what other objects have moved or deleted.
 */
import type { Engine } from '../Engine';
import type { Phone } from '../Phone';
import type { Natives } from '.';

type Tell = (errors: object[] | null, result?: unknown) => void;

/** AsyncStorage, the keychain and files. */
export function storageModules(phone: Phone, engine: Engine): Natives {
  const { stores, clock } = phone;
  const { entries, keychain, files } = stores;
  // The null in the first place tells the app that there was no error.
  const later = (tell: Tell, result?: unknown) => clock.start(() => tell(null, result), 0);

  return {
    turbo: {
      RNCAsyncStorage: {
        // A missing key still gets its pair, with null as the value, so the answer has as many
        // pairs as there were keys.
        multiGet: (keys: string[], tell: Tell) =>
          later(
            tell,
            keys.map((key) => [key, entries.get(key) ?? null]),
          ),
        multiSet(pairs: unknown[][], tell: Tell) {
          for (const [key, value] of pairs) {
            // The first invalid pair ends the call and is reported at once, without the clock.
            // Pairs before it are stored already.
            if (typeof key !== 'string' || typeof value !== 'string') {
              phone.complain(`AsyncStorage takes texts alone, not ${key}: ${value}`);
              return tell([{ message: 'Invalid value' }]);
            }
            entries.set(key, value);
          }
          later(tell);
        },
        multiRemove(keys: string[], tell: Tell) {
          for (const key of keys) entries.delete(key);
          later(tell);
        },
        getAllKeys: (tell: Tell) => later(tell, [...entries.keys()]),
      },
    },
    expo: {
      ExpoSecureStore: {
        getValueWithKeyAsync: async (key: string) => keychain.get(key) ?? null,
        // The value comes before the key here, the other way round than in the map.
        setValueWithKeyAsync: async (value: string, key: string) => void keychain.set(key, value),
        deleteValueWithKeyAsync: async (key: string) => void keychain.delete(key),
        AFTER_FIRST_UNLOCK: 0,
        AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1,
        ALWAYS: 2,
        WHEN_PASSCODE_SET_THIS_DEVICE_ONLY: 3,
        ALWAYS_THIS_DEVICE_ONLY: 4,
        WHEN_UNLOCKED: 5,
        WHEN_UNLOCKED_THIS_DEVICE_ONLY: 6,
      },
      ExpoCryptoAES: {
        EncryptionKey: engine.shareClass(Unused, 'expo.SharedObject'),
        SealedData: engine.shareClass(Unused, 'expo.SharedObject'),
      },
      FileSystem: {
        FileSystemFile: engine.shareClass(fileClass(files), 'expo.SharedObject'),
        FileSystemDirectory: engine.shareClass(directoryClass(files), 'expo.SharedObject'),
        documentDirectory: 'file:///documents/',
        cacheDirectory: 'file:///cache/',
      },
    },
  };
}

class Unused {}

class Path {
  constructor(private readonly address: string) {
    if (!/^file:\/\/\/\S*$/.test(address)) {
      throw new Error(`"${address}" is no address of a file`);
    }
  }
  get uri() {
    return this.address;
  }
  validatePath() {}
  create() {}
}

/** The real path of a file. Its address may contain escaped characters. */
export const fileName = (uri: string): string => decodeURIComponent(uri.replace(/^file:\/\//, ''));

const directoryClass = (files: Map<string, Uint8Array>) =>
  class Directory extends Path {
    /**
     * Directories are not stored themselves. One exists as long as a file lies somewhere below it.
     */
    get exists() {
      return this.names.length > 0;
    }
    delete() {
      if (!this.exists) throw new Error(`There is no directory ${this.uri}`);
      for (const name of this.names) files.delete(name);
    }
    private get names() {
      const start = `${fileName(this.uri).replace(/\/$/, '')}/`;
      return [...files.keys()].filter((name) => name.startsWith(start));
    }
  };

const fileClass = (files: Map<string, Uint8Array>) =>
  class File extends Path {
    get exists() {
      // Compares with undefined, so a file without any bytes exists too.
      return this.content !== undefined;
    }
    async bytes() {
      if (!this.content) throw new Error(`There is no file ${this.uri}`);
      return this.content;
    }
    async base64() {
      return Buffer.from(await this.bytes()).toString('base64');
    }
    async move(to: Path) {
      if (!this.content) throw new Error(`There is no file ${this.uri}`);
      // The content is looked up under the old name, so that name can only be deleted afterwards.
      // This object keeps its old address.
      files.set(fileName(to.uri), this.content);
      files.delete(fileName(this.uri));
    }
    delete() {
      if (!files.delete(fileName(this.uri))) throw new Error(`There is no file ${this.uri}`);
    }
    private get content() {
      return files.get(fileName(this.uri));
    }
  };
