/**
 * The partner's legal texts are written as sections. A section is a list of blocks, for example:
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

/** The lines of a table's cell. An empty cell has none. */
export type Cell = readonly Line[];

/** The cells of a row. Or several rows, with one cell beside them that is as high as all of them. */
export type Row = readonly Cell[] | { rows: readonly (readonly Cell[])[]; beside: Cell };

export const bold = (words: string) => ({ bold: words });
export const link = (label: string, address: string) => ({ link: label, address });

/** The title of a document. */
export const title = (words: string): Block => ({ kind: 'title', text: words });
export const heading = (words: string): Block => ({ kind: 'heading', text: words });
/** A bold and underlined sentence. */
export const statement = (words: string): Block => ({ kind: 'statement', text: words });
export const text = (...words: Words): Line => ({ kind: 'text', text: words });
export const bullet = (...words: Words): Line => ({ kind: 'bullet', text: words });
/** A numbered paragraph. The more parts its number has, the more it is indented. */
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
