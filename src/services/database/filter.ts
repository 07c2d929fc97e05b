/*
 * Turns a short filter text into an SQLite condition and the list of values to bind to it. The
 * text is first cut into tokens. Each level of the grammar then takes tokens from the front of
 * that one list: OR asks for ANDs, AND asks for single conditions, and a bracket goes back to OR.
 */
import type { SqlValue } from '@/platform/sqlite';
import type { Schema } from './schema';

export type FilterValue = string | number | boolean | Date | null | readonly string[];

/**
 * Translates a condition such as "data.cardNumber = $0 AND read = $1" to SQL. It can have comparisons of
 * fields, AND, OR and brackets. Values are passed separately, so that they can't change the SQL.
 */
export const toSqlCondition = (
  schema: Schema,
  filter: string,
  values: readonly FilterValue[],
): { sql: string; values: SqlValue[] } => {
  const parser = new FilterParser(schema, filter, values);
  return { sql: parser.parse(), values: parser.sqlValues };
};

/** The SQL expression for a field. Indexed fields have their own column. */
export const toSqlField = (schema: Schema, path: string) => {
  if (path === schema.primaryKey) return 'id';
  let fields: Schema['fields'] | undefined = schema.fields;
  for (const name of path.split('.')) {
    // The path is written into the SQL as it is, so each part must be a declared field. A plain
    // field has no inner fields, so "read.x" fails at "x".
    if (!fields || !Object.hasOwn(fields, name)) {
      throw new Error(`${schema.name} has no field ${path}`);
    }
    fields = fields[name]?.fields;
  }
  return schema.indexes?.includes(path) ? `"${path}"` : `json_extract(record, '$.${path}')`;
};

const TOKEN = /\s*(\$\d+|[A-Za-z_][\w.]*|[<>!]=|[<>=()])\s*/y;
const COMPARISONS = new Set(['=', '!=', '<', '<=', '>', '>=', 'IN']);

class FilterParser {
  readonly sqlValues: SqlValue[] = [];
  private readonly tokens: string[] = [];

  constructor(
    private readonly schema: Schema,
    private readonly filter: string,
    private readonly values: readonly FilterValue[],
  ) {
    // The shared pattern keeps the position where the last filter ended.
    TOKEN.lastIndex = 0;
    while (TOKEN.lastIndex < filter.length) {
      const token = TOKEN.exec(filter)?.[1];
      if (!token) throw this.unreadable();
      this.tokens.push(token);
    }
  }

  parse() {
    const sql = this.either();
    if (this.tokens.length) throw this.unreadable();
    return sql;
  }

  private either(): string {
    let sql = this.both();
    // AND binds tighter: "a OR b AND c" becomes "(a OR (b AND c))".
    while (this.take('OR')) sql = `(${sql} OR ${this.both()})`;
    return sql;
  }

  private both(): string {
    let sql = this.one();
    while (this.take('AND')) sql = `(${sql} AND ${this.one()})`;
    return sql;
  }

  private one(): string {
    if (!this.take('(')) return this.comparison();
    const sql = this.either();
    if (!this.take(')')) throw this.unreadable();
    return `(${sql})`;
  }

  private comparison() {
    const field = toSqlField(this.schema, this.next());
    const comparison = this.next();
    const value = this.value();
    if (!COMPARISONS.has(comparison)) throw this.unreadable();
    if (comparison === 'IN') {
      this.sqlValues.push(JSON.stringify(value));
      return `${field} IN (SELECT value FROM json_each(?))`;
    }
    if (value === null) return `${field} IS ${comparison === '!=' ? 'NOT ' : ''}NULL`;
    // The order must be that of the question marks, not of the numbers: "a = $1 AND b = $0" binds
    // the second value first.
    this.sqlValues.push(toSqlValue(value));
    // IS NOT also matches records whose field is null, which != would leave out.
    return `${field} ${comparison === '!=' ? 'IS NOT' : comparison} ?`;
  }

  private value(): FilterValue {
    const place = /^\$(\d+)$/.exec(this.next())?.[1];
    const value = place && this.values[Number(place)];
    // Null is a valid value here, but a number past the end of the list fails.
    if (value === undefined || place === undefined) throw this.unreadable();
    return value;
  }

  private take(token: string) {
    return this.tokens[0] === token && this.next();
  }

  private next() {
    const token = this.tokens.shift();
    if (token === undefined) throw this.unreadable();
    return token;
  }

  private unreadable() {
    return new Error(`Unreadable filter: ${this.filter}`);
  }
}

const toSqlValue = (value: NonNullable<FilterValue>): SqlValue => {
  if (value instanceof Date) return value.getTime();
  // json_extract gives JSON's true and false as 1 and 0.
  if (typeof value === 'boolean') return Number(value);
  return typeof value === 'object' ? JSON.stringify(value) : value;
};
