import { within } from '@/services/timing';
import type { FilterValue } from './filter';
import { loadSchemas } from './loadSchemas';
import type { ObjectDatabase, Writer } from './ObjectDatabase';
import type { ChangesOf, RecordOf, Schema } from './schema';
import { withKey } from './selection';

// These functions never fail. If the database can't be used, they do nothing and give undefined or false.

/** Stops waiting after this many milliseconds, in case another page of the browser locks the file. */
const PATIENCE = 3_000;

export const withDatabase = async <Result>(work: (database: ObjectDatabase) => Promise<Result>) => {
  try {
    return await within(PATIENCE, loadSchemas().then(work));
  } catch {
    return undefined;
  }
};

/** Runs the work in one transaction. Says whether it was written. */
export const write = async (work: (writer: Writer) => Promise<void>): Promise<boolean> => {
  const isWritten = await withDatabase(async (database) => {
    await database.write(work);
    return true;
  });
  return isWritten ?? false;
};

/** Changes the given fields of the record with the same `uuid`, or creates the record. */
export const save = <Type extends Schema>(schema: Type, record: ChangesOf<Type>) =>
  write((writer) => writer.save(schema, record));

/** With a filter: the records that match now. Without: all records, in a list that stays up to date. */
export const select = <Type extends Schema>(
  schema: Type,
  filter?: string,
  ...values: FilterValue[]
): Promise<readonly RecordOf<Type>[] | undefined> =>
  withDatabase((database) =>
    filter ? database.find(schema, { filter, values }) : database.live(schema),
  );

export const selectByPrimaryKey = <Type extends Schema>(schema: Type, key: string) =>
  withDatabase((database) => database.get(schema, key));

/** Changes the given fields of a record. Does nothing if there is no such record. */
export const update = <Type extends Schema>(schema: Type, key: string, changes: ChangesOf<Type>) =>
  write((writer) => writer.update(schema, withKey(schema, key), changes));

export const remove = (schema: Schema, { uuid }: { readonly uuid: string }) =>
  write((writer) => writer.remove(schema, withKey(schema, uuid)));

/**
 * No screen uses this yet. Gives all records, sorted by the field from the lowest value to the highest,
 * in a list that stays up to date.
 */
export const sort = <Type extends Schema>(schema: Type, field: keyof Type['fields'] & string) =>
  withDatabase((database) => database.live(schema, field));
