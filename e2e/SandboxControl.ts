import type { LogEntry } from '../sandbox/log';
import type { AppPage } from './AppPage';

export interface Held {
  /** Waits until the app has sent the request. */
  asked(): Promise<void>;
  letGo(): Promise<void>;
}

/** Steers the outside services and the simulated phone. sandbox/control.ts lists what is possible. */
export class SandboxControl {
  private holds = 0;

  constructor(
    readonly origin: string,
    /** The app. Its time passes while a test waits for a request. */
    private readonly app: Pick<AppPage, 'settle' | 'until'>,
  ) {}

  /** Restores the services' data and empties the log. */
  async reset(): Promise<void> {
    await this.control('reset', {});
  }

  async control(
    what:
      | 'reset'
      | 'answer'
      | 'let-go'
      | 'config'
      | 'person'
      | 'push'
      | 'liveness'
      | 'device'
      | 'prescriptions'
      | 'cards'
      | 'temporary-card',
    body: Record<string, unknown>,
  ): Promise<void> {
    const response = await fetch(`${this.origin}/control/${what}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`/control/${what}: ${await response.text()}`);
  }

  /**
   * Holds back the next answer until the test calls `letGo`. `settle` does not wait for this request.
   *
   *     const held = await sandbox.hold({ operation: 'modalStatus' });
   *     await app.press('Entrar');
   *     await held.asked();
   *     await held.letGo();
   */
  async hold(answer: Record<string, unknown>): Promise<Held> {
    this.holds += 1;
    const hold = `hold-${this.holds}`;
    await this.control('answer', { ...answer, hold });
    const isAsked = async () => (await this.entries()).some((entry) => entry.hold === hold);
    return {
      asked: () =>
        this.app.until(isAsked, `a request that is held back: ${JSON.stringify(answer)}`),
      letGo: () => this.control('let-go', { hold }),
    };
  }

  /** Waits until the app has sent a GraphQL operation this many times and has all answers. */
  async asked(operation: string, times: number): Promise<void> {
    const isAsked = async () => (await this.requests(operation)).length >= times;
    await this.app.until(isAsked, `${times} requests of ${operation}`);
  }

  /** The log's entries of one kind, such as "event" or "mail", in their order. */
  async log(kind: string): Promise<LogEntry[]> {
    await this.app.settle();
    return (await this.entries()).filter((entry) => entry.kind === kind);
  }

  /** All requests with this GraphQL operation or to this path. */
  async requests(name: string): Promise<LogEntry[]> {
    const requests = await this.log('request');
    return requests.filter(({ operation, path }) => operation === name || path === name);
  }

  private async entries(): Promise<LogEntry[]> {
    const response = await fetch(`${this.origin}/control/log`);
    return response.json();
  }
}
