import type { Database } from 'sql.js';

/** The data that stays on the phone while the app is closed. */
export class Stores {
  /** The entries of AsyncStorage. */
  readonly entries = new Map<string, string>();
  readonly keychain = new Map<string, string>();
  readonly databases = new Map<string, Database>();
  readonly files = new Map<string, Uint8Array>();
  /** The permissions that the app has already asked for. */
  readonly permissionsAsked = new Set<string>();

  /** Stores an entry from the sandbox. Entries of the keychain start with "secure:", as in browsers. */
  put(name: string, value: string | null): void {
    const [, secure] = /^secure:(.*)$/.exec(name) ?? [];
    if (secure === 'permissions') {
      for (const permission of value?.split(' ') ?? []) this.permissionsAsked.add(permission);
      return;
    }
    const store = secure === undefined ? this.entries : this.keychain;
    if (value === null) store.delete(secure ?? name);
    else store.set(secure ?? name, value);
  }

  /** Deletes everything, as a new installation does. */
  clear(): void {
    this.entries.clear();
    this.keychain.clear();
    this.databases.clear();
    this.files.clear();
    this.permissionsAsked.clear();
  }
}
