/** A GraphQL operation as it left the app. */
export type SentOperation = {
  url: string;
  headers: Record<string, string>;
  query: string;
  variables: Record<string, unknown>;
};

type Answer = { status?: number; data?: object | null; errors?: object[] };

/**
 * Answers the app's GraphQL requests in place of the gateways and lists what was sent. An answer
 * that throws is a request that could not be sent; one that never comes lets the app wait.
 */
export function answerOperations(
  answer: (operation: SentOperation) => Answer | Promise<Answer>,
): SentOperation[] {
  const sent: SentOperation[] = [];
  globalThis.fetch = async (url, init) => {
    const headers = Object.fromEntries(new Headers(init?.headers));
    const operation = { url: String(url), headers, ...JSON.parse(String(init?.body)) };
    sent.push(operation);
    const { status = 200, ...body } = await answer(operation);
    return new Response(JSON.stringify(body), {
      status,
      headers: { 'Content-Type': 'application/json' },
    });
  };
  return sent;
}
