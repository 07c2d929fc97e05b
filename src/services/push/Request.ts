/*
 * Sends JSON to the push server and sorts the answers by status: 400 and 401 throw, 200 and 201
 * give the parsed body. Subclasses set `headers` and `body` before they call `send`, which takes
 * both from the instance.
 */
import { inTime } from '@/services/timing';
import { settings } from '@/settings';

/** The answer of the push server. False if its status is an unexpected one. */
export type Answer = { readonly token?: string; readonly Message?: string } | null | false;

const REFUSALS = new Map([
  [400, 'Ocorreu um erro interno. Tente novamente mais tarde.'],
  [401, 'Conexão rejeitada'],
]);

export class Request {
  headers: Record<string, string> = {
    Accept: 'application/json',
    'Content-Type': 'application/json',
  };
  body: object = {};
  urlApi = settings.PUSH_SERVER_API;
  pushApiKey = settings.PUSH_SERVER_KEY;

  async send(method: string, address: string): Promise<Answer> {
    const { headers, body } = this;
    const response = await inTime((signal) =>
      fetch(address, { method, headers, body: JSON.stringify(body), signal }),
    );
    const refusal = REFUSALS.get(response.status);
    if (refusal) throw new Error(refusal);
    // A 500 gives false and no error; `Device.parseResponse` passes that false on.
    return [200, 201].includes(response.status) && response.json();
  }
}
