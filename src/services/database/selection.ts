import type { FilterValue } from './filter';
import type { Schema } from './schema';

/** Selects records. In the filter, "$0" is the first of the values, "$1" the second, and so on. */
export type Selection = { readonly filter?: string; readonly values?: readonly FilterValue[] };

/** Selects the record with this key. */
export const withKey = (schema: Schema, key: string): Selection => ({
  filter: `${schema.primaryKey} = $0`,
  values: [key],
});
