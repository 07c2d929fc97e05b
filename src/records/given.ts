/** A record of which the gateway may leave out any part, or leave it empty. */
export type Given<Fields> = { readonly [Name in keyof Fields]?: Fields[Name] | null };

/** The same for its lists, which may have gaps. */
export type GivenList<Item> = readonly (Item | null)[];
