import type { FilterValue } from './filter';
import type { Schema } from './schema';

/** Which records: a filter names its values by "$0", "$1" and so on. */
export type Selection = { readonly filter?: string; readonly values?: readonly FilterValue[] };

/** Selects the record with this key. */
export const withKey = (schema: Schema, key: string): Selection => ({
  filter: `${schema.primaryKey} = $0`,
  values: [key],
});
