import { mixed, type ObjectShape, object } from 'yup';
import { isRecord } from './router';

/** An object with these members and no others. */
export function strict<Shape extends ObjectShape>(shape: Shape) {
  const known = Object.keys(shape).join(', ') || 'none';
  // biome-ignore lint/suspicious/noTemplateCurlyInString: filled in by the validator
  return object(shape).noUnknown(`unknown: ${'${unknown}'} (known: ${known})`);
}

/** Objects with any names, whose values are all of one kind. */
export const anything = () => recordOf('anything', (item): item is unknown => item !== undefined);
export const texts = () => recordOf('texts', isText);
export const textsOrNull = () =>
  recordOf('texts or null', (item): item is string | null => item === null || isText(item));
export const numbers = () =>
  recordOf('numbers', (item): item is number => typeof item === 'number');

const isText = (item: unknown): item is string => typeof item === 'string';

const recordOf = <T>(kind: string, isItem: (item: unknown) => item is T) =>
  mixed<Record<string, T>>(
    (value): value is Record<string, T> => isRecord(value) && Object.values(value).every(isItem),
  ).typeError(({ path }) => `${path} must be an object whose values are ${kind}`);
