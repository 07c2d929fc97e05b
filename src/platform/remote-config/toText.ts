/**
 * A string stays as it is, without added quotes; true becomes 'true'.
 */
export function toText(value: unknown): string {
  return typeof value === 'string' ? value : JSON.stringify(value);
}
