/** Whether a record has no keys of its own. */
export const isEmpty = (record: object) => Object.keys(record).length === 0;

/** Gathers the named entries in a record of their own, which is stored under the key and given back. */
export const setAndDelete = (
  record: Record<string, unknown>,
  key: string,
  names: readonly string[],
) => {
  const gathered = Object.fromEntries(names.map((name) => [name, record[name]]));
  record[key] = gathered;
  return gathered;
};
