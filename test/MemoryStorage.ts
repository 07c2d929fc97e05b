/** Replaces the browser's storage. Keeps the entries in memory. */
export class MemoryStorage implements Storage {
  /**
   * A Map keeps insertion order, so `key` gives stable positions, and storing a known key again
   * leaves it in its place.
   */
  private readonly entries = new Map<string, string>();

  get length() {
    return this.entries.size;
  }
  key(index: number) {
    return [...this.entries.keys()][index] ?? null;
  }
  getItem(key: string) {
    // With `??`, a stored empty string comes back as it is, and only an absent key gives null.
    return this.entries.get(key) ?? null;
  }
  setItem(key: string, value: string) {
    this.entries.set(key, value);
  }
  removeItem(key: string) {
    this.entries.delete(key);
  }
  clear() {
    this.entries.clear();
  }
}
