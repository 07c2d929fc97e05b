import { setImmediate as turn } from 'node:timers/promises';
import type { World } from '../../sandbox/world';
import {
  type DeviceNews,
  type DeviceReport,
  initialDeviceState,
  type SimulatedDeviceState,
} from '../../src/platform/simulated-device/types';

/** Connects the phone to the sandbox, which steers it and records its actions. Browsers do the same. */
export class Device {
  state: SimulatedDeviceState = initialDeviceState;
  /** How many reports have not reached the sandbox yet. */
  unsent = 0;
  /** How many reports the phone has sent. */
  sent = 0;
  private connection?: AbortController;
  /** The number of the last message from the sandbox. */
  private lastNews = Number.POSITIVE_INFINITY;

  constructor(
    private readonly services: World,
    private readonly onNews: (news: DeviceNews) => void,
  ) {}

  /** Connects to the sandbox. Gives its first message, which contains everything for the app's start. */
  async connect(): Promise<DeviceNews> {
    this.close();
    this.connection = new AbortController();
    const { signal } = this.connection;
    const answer = await fetch(`${this.services.origin}/device/events`, { signal });
    return new Promise((resolve, reject) => {
      this.listen(answer, resolve).catch((error) => (signal.aborted ? undefined : reject(error)));
    });
  }

  /** Waits until all messages from the sandbox have arrived. */
  async hear(): Promise<void> {
    while (this.services.lastNews > this.lastNews) await turn();
  }

  report(kind: string, details: Record<string, unknown> = {}): void {
    const reports: DeviceReport[] = [{ ...details, kind }];
    this.unsent += 1;
    this.sent += 1;
    void fetch(`${this.services.origin}/device/reports`, {
      method: 'POST',
      body: JSON.stringify(reports),
    })
      .catch(() => undefined)
      .finally(() => {
        this.unsent -= 1;
      });
  }

  close(): void {
    this.lastNews = Number.POSITIVE_INFINITY;
    this.connection?.abort();
  }

  private async listen(answer: Response, onFirst: (news: DeviceNews) => void): Promise<void> {
    let text = '';
    const decoder = new TextDecoder();
    for await (const piece of answer.body ?? []) {
      text += decoder.decode(piece, { stream: true });
      const events = text.split('\n\n');
      text = events.pop() ?? '';
      for (const event of events) {
        const [, id, data = ''] = /^id: (\d+)\ndata: (.*)$/.exec(event) ?? [];
        const news: DeviceNews = JSON.parse(data);
        this.lastNews = Number(id);
        this.state = news.state ?? this.state;
        this.onNews(news);
        onFirst(news);
      }
    }
  }
}
