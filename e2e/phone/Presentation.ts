import type { Phone } from './Phone';

/** Time enough for a dialog to go. */
const LEAVING = 350;

/**
 * An iPhone presents one thing at a time above the app: what comes while another one goes is never
 * seen. Android shows both.
 */
export class Presentation {
  private left = { what: '', at: Number.NEGATIVE_INFINITY };

  constructor(private readonly phone: Phone) {}

  begin(what: string): void {
    const { platform, clock } = this.phone;
    if (platform === 'ios' && clock.now() - this.left.at < LEAVING) {
      this.phone.complain(
        `An iPhone never shows ${what}, which comes while ${this.left.what} goes`,
      );
    }
  }

  end(what: string): void {
    this.left = { what, at: this.phone.clock.now() };
  }
}
