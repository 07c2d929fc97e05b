/** The first value that is neither absent, false, zero nor empty. */
export const coalesce = <Value>(...values: Value[]) => values.find(Boolean);

export const identity = <Value>(value: Value) => value;
