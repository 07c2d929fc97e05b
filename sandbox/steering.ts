import { mixed, type ObjectShape, object, type Schema, ValidationError } from 'yup';
import { HttpError, isRecord, jsonBody, type Route } from './router';
import type { World } from './world';

/** An object that may have only these fields. */
export function strict<Shape extends ObjectShape>(shape: Shape) {
  const known = Object.keys(shape).join(', ') || 'none';
  // biome-ignore lint/suspicious/noTemplateCurlyInString: filled in by the validator
  return object(shape).noUnknown(`unknown: ${'${unknown}'} (known: ${known})`);
}

/** Objects with any field names, whose values all have the same type. */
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

/** Creates a route that takes a JSON body with exactly these fields. Answers 204, or 400 with the error. */
export function control<T>(
  name: string,
  schema: Schema<T>,
  steer: (body: T, world: World) => void,
): Route {
  return {
    method: 'POST',
    path: `/control/${name}`,
    internal: true,
    handle(request, world) {
      const body = request.body.length > 0 ? jsonBody(request) : {};
      try {
        steer(schema.validateSync(body, { strict: true, abortEarly: false }), world);
      } catch (failure) {
        if (!(failure instanceof ValidationError)) throw failure;
        throw new HttpError(400, failure.errors.join('; '));
      }
      return { status: 204 };
    },
  };
}

/** Removes the fields without a value. */
export const given = <T extends object>(members: T): Partial<T> =>
  Object.fromEntries(
    Object.entries(members).filter(([, value]) => value !== undefined),
  ) as Partial<T>;
