import type { LogEntry } from '../sandbox/log';

/** Steers the outside services and the simulated phone; see sandbox/control.ts for what they take. */
export class SandboxControl {
  constructor(
    readonly origin: string,
    /** Waits until the log holds what the app has done by now. */
    private readonly settle: () => Promise<void> = async () => undefined,
  ) {}

  /** Fresh data, empty log. */
  async reset(): Promise<void> {
    await this.control('reset', {});
  }

  async control(
    what:
      | 'reset'
      | 'answer'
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

  /** What the app has done so far, in order: all entries of the kind ("event", "mail" …). */
  async log(kind: string): Promise<LogEntry[]> {
    await this.settle();
    const response = await fetch(`${this.origin}/control/log`);
    const entries: LogEntry[] = await response.json();
    return entries.filter((entry) => entry.kind === kind);
  }

  /** The requests so far of one GraphQL operation, or to one path. */
  async requests(name: string): Promise<LogEntry[]> {
    const requests = await this.log('request');
    return requests.filter(({ operation, path }) => operation === name || path === name);
  }
}
