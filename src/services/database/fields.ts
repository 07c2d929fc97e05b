/** The kinds of fields that a record can have, and how each is stored. */

export type Stored =
  string | number | boolean | null | readonly Stored[] | { readonly [name: string]: Stored };

/** Whether a new record must have the field, may leave it empty, or gets a default value. */
export type Presence = 'required' | 'optional' | 'defaulted';

export type Field<Read = unknown, Written = unknown, Needed extends Presence = Presence> = {
  readonly presence: Needed;
  readonly default?: () => Written;
  /** The fields of an embedded record. Filters can use them. */
  readonly fields?: Fields;
  /** Fails if the value has the wrong type. */
  toStored(value: Written): Stored;
  fromStored(stored: Stored): Read;
};

export type Fields = Readonly<Record<string, Field>>;

export const text = () => required<string>('text', (value) => typeof value === 'string', String);

export const integer = () => required<number>('integer', Number.isSafeInteger, Number);

export const boolean = () =>
  required<boolean>('boolean', (value) => typeof value === 'boolean', Boolean);

/**
 * An amount of money, stored in single precision. Round it when you show or send it. Amounts that would
 * lose a cent, as some above 131.072,00 do, are stored exactly.
 */
export const float = (): Field<number, number, 'required'> => ({
  ...required<number>('float', Number.isFinite, Number),
  toStored: (value) => {
    const single = Math.fround(check('float', Number.isFinite, value));
    return single.toFixed(2) === value.toFixed(2) ? single : value;
  },
});

/** A date. Can also be written as the text that JSON makes of a date. */
export const date = (): Field<Date, Date | string, 'required'> => ({
  presence: 'required',
  toStored: (value) =>
    check('date', isDate, typeof value === 'string' ? new Date(value) : value).getTime(),
  fromStored: (stored) => new Date(Number(stored)),
});

/** A list. If no value is given, it is empty. */
export const listOf = <Read, Written>(
  item: Field<Read, Written>,
): Field<readonly Read[], readonly Written[], 'defaulted'> => ({
  presence: 'defaulted',
  default: () => [],
  toStored: (values) => check('list', Array.isArray, values).map((value) => item.toStored(value)),
  fromStored: (stored) =>
    Array.isArray(stored) ? stored.map((value) => item.fromStored(value)) : [],
});

export const optional = <Read, Written>(
  field: Field<Read, Written>,
): Field<Read | null, Written | null, 'optional'> => ({
  presence: 'optional',
  fields: field.fields,
  toStored: (value) => (value === null ? null : field.toStored(value)),
  fromStored: (stored) => (stored === null ? null : field.fromStored(stored)),
});

export const withDefault = <Read, Written>(
  field: Field<Read, Written>,
  value: Written,
): Field<Read, Written, 'defaulted'> => withNewDefault(field, () => value);

/** A field whose default value is calculated for each record, such as the current time. */
export const withNewDefault = <Read, Written>(
  field: Field<Read, Written>,
  make: () => Written,
): Field<Read, Written, 'defaulted'> => ({
  ...field,
  presence: 'defaulted',
  default: make,
});

const required = <Value extends string | number | boolean>(
  type: string,
  is: (value: unknown) => boolean,
  from: (stored: Stored) => Value,
): Field<Value, Value, 'required'> => ({
  presence: 'required',
  toStored: (value) => check(type, is, value),
  fromStored: from,
});

const check = <Value>(type: string, is: (value: unknown) => boolean, value: Value) => {
  if (!is(value)) throw new TypeError(`Expected a value of type ${type}`);
  return value;
};

const isDate = (value: unknown) => value instanceof Date && !Number.isNaN(value.getTime());
