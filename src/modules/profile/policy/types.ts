/** A paragraph, a heading, a clause that must not be overlooked, or a list with what leads to it. */
export type TextBlock =
  | string
  | { readonly heading: string }
  | { readonly emphasis: string }
  | { readonly lead: string; readonly items: readonly string[] };

/** Stands in both texts. */
export const OPTIONAL_DATA = 'Outros dados são opcionais, como a foto.';
