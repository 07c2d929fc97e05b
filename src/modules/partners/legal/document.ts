/**
 * How the partner's legal texts are written down: in sections, which are lists of blocks.
 *
 *     clause('5.2.', 'Fale com a ', bold('Ruvo'), ' por ', link('e-mail', 'mailto:…'), '.')
 */
export type Section = readonly Block[];

export type Block =
  | { kind: 'title' | 'heading' | 'statement'; text: string }
  | { kind: 'clause'; number: string; text: Words }
  | { kind: 'table'; columns: readonly string[]; rows: readonly Row[]; footer?: Words }
  | Line;

export type Line = { kind: 'text' | 'bullet'; text: Words };

export type Words = readonly (string | { bold: string } | { link: string; address: string })[];

/** What stands in it, one below the other; nothing in an empty one. */
export type Cell = readonly Line[];

/** The cells of a row, or those of several rows and one that stands beside all of them. */
export type Row = readonly Cell[] | { rows: readonly (readonly Cell[])[]; beside: Cell };

export const bold = (words: string) => ({ bold: words });
export const link = (label: string, address: string) => ({ link: label, address });

/** The name of a whole document. */
export const title = (words: string): Block => ({ kind: 'title', text: words });
export const heading = (words: string): Block => ({ kind: 'heading', text: words });
/** Underlined from end to end. */
export const statement = (words: string): Block => ({ kind: 'statement', text: words });
export const text = (...words: Words): Line => ({ kind: 'text', text: words });
export const bullet = (...words: Words): Line => ({ kind: 'bullet', text: words });
/** Stands further in the more parts its number has. */
export const clause = (number: string, ...words: Words): Block => ({
  kind: 'clause',
  number,
  text: words,
});
export const table = (columns: readonly string[], rows: readonly Row[], footer?: Words): Block => ({
  kind: 'table',
  columns,
  rows,
  footer,
});
