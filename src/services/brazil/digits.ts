import { digitsOf } from '@/services/text';

/** The digits of a value's text, or null when it has none. What is empty comes back as it is. */
export function stringOnlyNumbers(value: string): string | null;
export function stringOnlyNumbers<Value>(value: Value): Value | string | null;
export function stringOnlyNumbers(value: unknown) {
  return value ? digitsOf(String(value)) || null : value;
}
