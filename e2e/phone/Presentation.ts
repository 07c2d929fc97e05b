import type { Phone } from './Phone';

/** How long a dialog takes to close. */
const LEAVING = 350;

/**
 * Finds dialogs that an iPhone would never show. iPhones show only one dialog or system screen above the
 * app. If another one opens while the first is closing, it never appears. Android shows both.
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
