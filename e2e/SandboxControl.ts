import type { LogEntry } from '../sandbox/log';

/** Steers the outside services and the simulated phone; see sandbox/control.ts for what they take. */
export class SandboxControl {
  constructor(readonly origin: string) {}

  /** Fresh data, empty log. */
  async reset(): Promise<void> {
    await this.control('reset', {});
  }

  async control(
    what: 'reset' | 'answer' | 'config' | 'person' | 'push' | 'liveness' | 'device',
    body: Record<string, unknown>,
  ): Promise<void> {
    const response = await fetch(`${this.origin}/control/${what}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`/control/${what}: ${await response.text()}`);
  }

  /** What the app has done so far, in order. */
  async log(): Promise<LogEntry[]> {
    const response = await fetch(`${this.origin}/control/log`);
    return response.json();
  }

  /** The requests of one operation so far. */
  async requests(operation: string): Promise<LogEntry[]> {
    return (await this.log()).filter((entry) => entry.operation === operation);
  }
}
