import type { SqlValue } from '@/platform/sqlite';
import type { Schema } from './schema';

export type FilterValue = string | number | boolean | Date | null | readonly string[];

/**
 * Translates a condition such as "data.cardNumber = $0 AND read = $1" to SQL. Values are passed separately,
 * so that they can't change the SQL.
 */
export const toSqlCondition = (
  schema: Schema,
  filter: string,
  values: readonly FilterValue[],
): { sql: string; values: SqlValue[] } => {
  const comparisons = filter.split(' AND ').map((part) => toSqlComparison(schema, part, values));
  return {
    sql: comparisons.map(({ sql }) => sql).join(' AND '),
    values: comparisons.flatMap(({ value }) => value),
  };
};

const COMPARISON = /^([\w.]+) ([<>]=?|!?=|IN) \$(\d+)$/;

const toSqlComparison = (schema: Schema, text: string, values: readonly FilterValue[]) => {
  const [, path, sign, place] = COMPARISON.exec(text) ?? [];
  const value = values[Number(place)];
  if (!path || value === undefined) throw new Error(`Unreadable filter: ${text}`);
  const field = toSqlField(schema, path);
  if (sign === 'IN') {
    return { sql: `${field} IN (SELECT value FROM json_each(?))`, value: JSON.stringify(value) };
  }
  if (value === null) return { sql: `${field} IS ${sign === '!=' ? 'NOT ' : ''}NULL`, value: [] };
  return { sql: `${field} ${sign === '!=' ? 'IS NOT' : sign} ?`, value: toSqlValue(value) };
};

/** The SQL expression for a field. Indexed fields have their own column. */
export const toSqlField = (schema: Schema, path: string) => {
  if (path === schema.primaryKey) return 'id';
  let fields: Schema['fields'] | undefined = schema.fields;
  for (const name of path.split('.')) {
    if (!fields || !Object.hasOwn(fields, name)) {
      throw new Error(`${schema.name} has no field ${path}`);
    }
    fields = fields[name]?.fields;
  }
  return schema.indexes?.includes(path) ? `"${path}"` : `json_extract(record, '$.${path}')`;
};

const toSqlValue = (value: NonNullable<FilterValue>): SqlValue => {
  if (value instanceof Date) return value.getTime();
  if (typeof value === 'boolean') return Number(value);
  return typeof value === 'object' ? JSON.stringify(value) : value;
};
