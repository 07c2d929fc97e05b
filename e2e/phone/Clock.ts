import { setImmediate as turn } from 'node:timers/promises';
import { startTime } from '../startTime';

interface Timer {
  id: number;
  callback: () => void;
  due: number;
  interval?: number;
}

/** The phone's clock. It stands still until a test lets time pass, so a slow machine changes nothing. */
export class Clock {
  private time = startTime();
  private lastId = 0;
  /** How many timers have run. */
  timersRun = 0;
  private isRunningTimer = false;
  private readonly timers = new Map<number, Timer>();

  constructor(private readonly onError: (error: unknown) => void) {}

  readonly now = (): number => this.time;

  start(callback: () => void, delay: unknown, repeats = false): number {
    // Without this minimum, timers that start each other would run forever at the same moment.
    const least = repeats || this.isRunningTimer ? 1 : 0;
    const wait = Math.max(least, Number(delay) || 0);
    this.lastId += 1;
    const timer = { id: this.lastId, callback, due: this.time + wait };
    this.timers.set(timer.id, repeats ? { ...timer, interval: wait } : timer);
    return timer.id;
  }

  stop(id: number): void {
    this.timers.delete(id);
  }

  /** Removes all timers. Called when the app ends. */
  clear(): void {
    this.timers.clear();
  }

  /** Lets time pass. Timers run in the order in which they are due. */
  async runFor(milliseconds: number): Promise<void> {
    const end = this.time + milliseconds;
    for (let timer = this.next(end); timer; timer = this.next(end)) {
      this.time = Math.max(this.time, timer.due);
      if (timer.interval) timer.due = this.time + timer.interval;
      else this.timers.delete(timer.id);
      this.isRunningTimer = true;
      this.timersRun += 1;
      try {
        timer.callback();
      } catch (error) {
        this.onError(error);
      }
      this.isRunningTimer = false;
      // The app's promises have to settle before the next timer runs.
      await turn();
    }
    this.time = Math.max(this.time, end);
  }

  /** Jumps ahead, as if the phone had slept. All timers that are due then run at once. */
  async jump(milliseconds: number): Promise<void> {
    this.time += milliseconds;
    await this.runFor(0);
  }

  private next(end: number): Timer | undefined {
    let next: Timer | undefined;
    for (const timer of this.timers.values()) {
      if (timer.due <= end && (!next || timer.due < next.due)) next = timer;
    }
    return next;
  }
}
