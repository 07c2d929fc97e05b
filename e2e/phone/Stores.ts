import type { Database } from 'sql.js';

/** What the phone keeps while the app is closed. */
export class Stores {
  /** AsyncStorage. */
  readonly entries = new Map<string, string>();
  readonly keychain = new Map<string, string>();
  readonly databases = new Map<string, Database>();
  readonly files = new Map<string, Uint8Array>();
  /** What the owner was asked to permit. */
  readonly permissionsAsked = new Set<string>();

  /** Takes an entry as the sandbox names it: browsers keep the keychain's among the others. */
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

  /** As after a new installation. */
  clear(): void {
    this.entries.clear();
    this.keychain.clear();
    this.databases.clear();
    this.files.clear();
    this.permissionsAsked.clear();
  }
}
