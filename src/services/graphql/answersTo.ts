/** An answer to these very variables, be it a stored one; any other is a failure. */
export const answersTo = (
  asked: object,
  { data, error, variables }: { data?: unknown; error?: unknown; variables?: object },
) => Boolean(data) && !error && JSON.stringify(variables) === JSON.stringify(asked);
