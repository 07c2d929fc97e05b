/** Whether a record has no keys of its own. */
export const isEmpty = (record: object) => Object.keys(record).length === 0;

/**
 * No screen uses this yet. Copies the named entries into a new record, stores that under the key
 * and gives it back.
 */
export const setAndDelete = (
  record: Record<string, unknown>,
  key: string,
  names: readonly string[],
) => {
  const gathered = Object.fromEntries(names.map((name) => [name, record[name]]));
  record[key] = gathered;
  return gathered;
};
