import type { LogEntry } from '../sandbox/log';
import type { AppPage } from './AppPage';

export interface Held {
  /** Waits until the app has asked. */
  asked(): Promise<void>;
  letGo(): Promise<void>;
}

/** Steers the outside services and the simulated phone; see sandbox/control.ts for what they take. */
export class SandboxControl {
  private holds = 0;

  constructor(
    readonly origin: string,
    /** The app, whose time passes while the services wait for it. */
    private readonly app: Pick<AppPage, 'settle' | 'until'>,
  ) {}

  /** Fresh data, empty log. */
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
   * Holds back the next answer until the test lets it go. Such a request counts as none on its way.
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

  /** Waits until one GraphQL operation was asked for so many times, and the app has the answers. */
  async asked(operation: string, times: number): Promise<void> {
    const isAsked = async () => (await this.requests(operation)).length >= times;
    await this.app.until(isAsked, `${times} requests of ${operation}`);
  }

  /** What the app has done so far, in order: all entries of the kind ("event", "mail" …). */
  async log(kind: string): Promise<LogEntry[]> {
    await this.app.settle();
    return (await this.entries()).filter((entry) => entry.kind === kind);
  }

  /** The requests so far of one GraphQL operation, or to one path. */
  async requests(name: string): Promise<LogEntry[]> {
    const requests = await this.log('request');
    return requests.filter(({ operation, path }) => operation === name || path === name);
  }

  private async entries(): Promise<LogEntry[]> {
    const response = await fetch(`${this.origin}/control/log`);
    return response.json();
  }
}
