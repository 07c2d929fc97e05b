/** Pages come from the web: no files, no scripts as addresses. */
export function isWebAddress(address: string): boolean {
  return /^https?:\/\/[^/\\]/i.test(address);
}

export function originOf(address: string): string {
  return /^https?:\/\/[^/?#\\]+/i.exec(address)?.[0].toLowerCase() ?? '';
}
