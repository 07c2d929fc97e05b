/** A paragraph, a heading, an important clause, or a list with its introduction. */
export type TextBlock =
  | string
  | { readonly heading: string }
  | { readonly emphasis: string }
  | { readonly lead: string; readonly items: readonly string[] };

/** The privacy policy and the terms of use both contain this sentence. */
export const OPTIONAL_DATA = 'Outros dados são opcionais, como a foto.';
