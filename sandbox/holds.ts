/** Answers that wait until a test lets them go. */
export class Holds {
  /** How many requests wait now. */
  waiting = 0;
  private readonly ends = new Map<string, { hasEnded: Promise<void>; end: () => void }>();

  begin(name: string): void {
    let end = () => {};
    const hasEnded = new Promise<void>((resolve) => {
      end = resolve;
    });
    this.ends.set(name, { hasEnded, end });
  }

  /** Keeps a request waiting, unless its sender gives up. */
  async wait(name: string, isGivenUp?: Promise<unknown>): Promise<void> {
    const hold = this.ends.get(name);
    if (!hold) return;
    this.waiting += 1;
    await Promise.race([hold.hasEnded, ...(isGivenUp ? [isGivenUp] : [])]);
    this.waiting -= 1;
  }

  end(name: string): void {
    this.ends.get(name)?.end();
    this.ends.delete(name);
  }

  endAll(): void {
    for (const name of this.ends.keys()) this.end(name);
  }
}
