/** A GraphQL request that the app has sent. */
export type SentOperation = {
  url: string;
  headers: Record<string, string>;
  query: string;
  variables: Record<string, unknown>;
};

type Answer = { status?: number; data?: object | null; errors?: object[] };

/**
 * Answers the app's GraphQL requests in place of the gateways, and gives the list of all requests. If
 * `answer` throws, the request fails as it does without a connection. If it never ends, the app waits.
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
