/** The first value that is not undefined, null, false, 0 or an empty text. */
export const coalesce = <Value>(...values: Value[]) => values.find(Boolean);

/** No screen uses this yet. */
export const identity = <Value>(value: Value) => value;
