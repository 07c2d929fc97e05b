import { mixed, type ObjectShape, object } from 'yup';
import { isRecord } from './router';

/** An object with these members and no others. */
export function strict<Shape extends ObjectShape>(shape: Shape) {
  const known = Object.keys(shape).join(', ') || 'none';
  // biome-ignore lint/suspicious/noTemplateCurlyInString: filled in by the validator
  return object(shape).noUnknown(`unknown: ${'${unknown}'} (known: ${known})`);
}

/** An object with any names, whose values are all of one kind. */
export const recordOf = <T>(isItem: (item: unknown) => item is T) =>
  mixed<Record<string, T>>(
    (value): value is Record<string, T> => isRecord(value) && Object.values(value).every(isItem),
  );

export const isAnything = (item: unknown): item is unknown => item !== undefined;
export const isText = (item: unknown): item is string => typeof item === 'string';
export const isNumber = (item: unknown): item is number => typeof item === 'number';
export const isTextOrNull = (item: unknown): item is string | null => item === null || isText(item);
