/** Whether the result is an answer to exactly these variables. It may be a stored answer. */
export const answersTo = (
  asked: object,
  { data, error, variables }: { data?: unknown; error?: unknown; variables?: object },
) => Boolean(data) && !error && JSON.stringify(variables) === JSON.stringify(asked);
