/** A record of the gateway: every field may be missing or null. */
export type Given<Fields> = { readonly [Name in keyof Fields]?: Fields[Name] | null };

/** A list of the gateway: each item may be null. */
export type GivenList<Item> = readonly (Item | null)[];
