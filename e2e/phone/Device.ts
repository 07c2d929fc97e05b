import {
  type DeviceNews,
  type DeviceReport,
  initialDeviceState,
  type SimulatedDeviceState,
} from '../../src/platform/simulated-device/types';

/** The phone as the sandbox steers it, and what it tells the sandbox: as browsers do, over the same way. */
export class Device {
  state: SimulatedDeviceState = initialDeviceState;
  /** Reports on their way. */
  unsent = 0;
  private connection?: AbortController;

  constructor(
    private readonly sandbox: string,
    private readonly onNews: (news: DeviceNews) => void,
  ) {}

  /** Gives the first news, which hold what waits for the app's start. */
  async connect(): Promise<DeviceNews> {
    this.close();
    this.connection = new AbortController();
    const { signal } = this.connection;
    const answer = await fetch(`${this.sandbox}/device/events`, { signal });
    return new Promise((resolve, reject) => {
      this.listen(answer, resolve).catch((error) => (signal.aborted ? undefined : reject(error)));
    });
  }

  report(kind: string, details: Record<string, unknown> = {}): void {
    const reports: DeviceReport[] = [{ ...details, kind }];
    this.unsent += 1;
    void fetch(`${this.sandbox}/device/reports`, { method: 'POST', body: JSON.stringify(reports) })
      .catch(() => undefined)
      .finally(() => {
        this.unsent -= 1;
      });
  }

  close(): void {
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
        const news: DeviceNews = JSON.parse(event.replace(/^.*\ndata: /, ''));
        this.state = news.state ?? this.state;
        this.onNews(news);
        onFirst(news);
      }
    }
  }
}
