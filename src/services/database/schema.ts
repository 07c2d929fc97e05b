import type { Field, Fields, Presence, Stored } from './fields';

export type Schema<Shape extends Fields = Fields> = {
  /** The name of the record type. */
  readonly name: string;
  /** The field that identifies a record. Embedded types have none. */
  readonly primaryKey?: string;
  /** Fields with an index, for quick searches, such as "data.cardNumber". */
  readonly indexes?: readonly string[];
  readonly fields: Shape;
};

/** A record when it is read. */
export type RecordOf<Type extends Schema> = ReadFrom<Type['fields']>;

/** A record when it is created. Optional fields and fields with a default may be left out. */
export type NewRecordOf<Type extends Schema> = WrittenTo<Type['fields']>;

/** New values for some fields of a record. */
export type ChangesOf<Type extends Schema> = Partial<NewRecordOf<Type>>;

type ReadFrom<Shape extends Fields> = {
  readonly [Name in keyof Shape]: ReturnType<Shape[Name]['fromStored']>;
};
type WrittenTo<Shape extends Fields> = {
  readonly [Name in RequiredName<Shape>]: Parameters<Shape[Name]['toStored']>[0];
} & {
  readonly [Name in Exclude<keyof Shape, RequiredName<Shape>>]?: Parameters<
    Shape[Name]['toStored']
  >[0];
};
type RequiredName<Shape extends Fields> = {
  [Name in keyof Shape]: Shape[Name]['presence'] extends 'required' ? Name : never;
}[keyof Shape];

export const defineSchema = <const Shape extends Fields>(schema: Schema<Shape>) => schema;

/** A record inside another record. */
export const embedded = <Shape extends Fields>({
  fields,
}: Schema<Shape>): Field<ReadFrom<Shape>, WrittenTo<Shape>, 'required'> => ({
  presence: 'required' satisfies Presence,
  fields,
  toStored: (record) => toStoredRecord(fields, record),
  fromStored: (stored) => fromStoredRecord(fields, stored),
});

/** Prepares a new record for storing. Missing fields get their defaults. */
export const toStoredRecord = (fields: Fields, record: object) => {
  const given = new Map<string, unknown>(Object.entries(record));
  return Object.fromEntries(
    Object.entries(fields).map(([name, field]) => {
      const value = given.get(name) ?? field.default?.() ?? null;
      if (value === null && field.presence !== 'optional')
        throw new TypeError(`${name} is missing`);
      return [name, value === null ? null : field.toStored(value)] as const;
    }),
  );
};

/** Prepares only the given fields for storing. */
export const toStoredChanges = (fields: Fields, changes: object) => {
  const given = new Map<string, unknown>(Object.entries(changes));
  return Object.entries(fields).flatMap(([name, field]) => {
    const value = given.get(name);
    return value === undefined ? [] : [[name, field.toStored(value)] as const];
  });
};

/** Reads a stored record back. */
export const fromStoredRecord = <Shape extends Fields>(
  fields: Shape,
  stored: Stored,
): ReadFrom<Shape> => {
  const values = isStoredRecord(stored) ? stored : {};
  const record = Object.create(Object.prototype);
  for (const name in fields) record[name] = fields[name]?.fromStored(values[name] ?? null);
  return record;
};

const isStoredRecord = (stored: Stored): stored is Readonly<Record<string, Stored>> =>
  typeof stored === 'object' && stored !== null && !Array.isArray(stored);
