import { setImmediate as turn } from 'node:timers/promises';

interface Timer {
  id: number;
  callback: () => void;
  due: number;
  interval?: number;
}

/** The phone's clock: it runs with the real one, and ahead of it when a test lets it. */
export class Clock {
  private ahead = 0;
  private lastId = 0;
  private readonly timers = new Map<number, Timer>();
  private readonly beat = setInterval(() => void this.runDue(), 4);

  constructor(private readonly onError: (error: unknown) => void) {}

  readonly now = (): number => Date.now() + this.ahead;

  start(callback: () => void, delay: unknown, repeats = false): number {
    const wait = Math.max(repeats ? 1 : 0, Number(delay) || 0);
    this.lastId += 1;
    const timer = { id: this.lastId, callback, due: this.now() + wait };
    this.timers.set(timer.id, repeats ? { ...timer, interval: wait } : timer);
    return timer.id;
  }

  stop(id: number): void {
    this.timers.delete(id);
  }

  /** The app has ended, and its timers with it. */
  clear(): void {
    this.timers.clear();
  }

  /** Lets the time pass quickly, and what waits for it happen in its order. */
  async runFor(milliseconds: number): Promise<void> {
    const end = this.ahead + milliseconds;
    while (this.ahead < end) {
      this.ahead = Math.min(end, this.ahead + 50);
      await this.runDue();
    }
  }

  /** As when the phone slept: what has become late comes at once. */
  async jump(milliseconds: number): Promise<void> {
    this.ahead += milliseconds;
    await this.runDue();
  }

  close(): void {
    clearInterval(this.beat);
    this.clear();
  }

  /** Runs what is due by now; what that starts has to wait for the next time. */
  private async runDue(): Promise<void> {
    const now = this.now();
    const last = this.lastId;
    for (let timer = this.next(now, last); timer; timer = this.next(now, last)) {
      if (timer.interval) timer.due = now + timer.interval;
      else this.timers.delete(timer.id);
      try {
        timer.callback();
      } catch (error) {
        this.onError(error);
      }
      // What the app has promised itself comes before the next timer.
      await turn();
    }
  }

  private next(now: number, last: number): Timer | undefined {
    let next: Timer | undefined;
    for (const timer of this.timers.values()) {
      const isDue = timer.due <= now && timer.id <= last;
      if (isDue && (!next || timer.due < next.due)) next = timer;
    }
    return next;
  }
}
