/** A record of the gateway: every field may be missing or null. */
export type Given<Fields> = { readonly [Name in keyof Fields]?: Fields[Name] | null };

/** A list of the gateway: each item may be null. */
export type GivenList<Item> = readonly (Item | null)[];

/**
 * The type of the answer, if the request has asked for each field of the record, even when it is null. With
 * `satisfies` the compiler then names the fields that screens read but the request leaves out.
 */
export type Complete<Wanted, Answer> = [Lacking<Wanted, NonNullable<Answer>>] extends [never]
  ? Answer
  : { 'fields that were not asked for': Lacking<Wanted, NonNullable<Answer>> };

type Lacking<Wanted, Answer> = Wanted extends readonly (infer Item)[]
  ? Lacking<Item, Answer extends readonly (infer Given)[] ? NonNullable<Given> : Answer>
  : Wanted extends object
    ? {
        [Name in keyof Wanted]-?: Name extends keyof Answer | '__typename'
          ? Lacking<Wanted[Name], NonNullable<Answer[Name & keyof Answer]>>
          : Name;
      }[keyof Wanted]
    : never;
