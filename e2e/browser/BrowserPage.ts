import { setTimeout as pause } from 'node:timers/promises';
import type { CDPSession, Frame, Locator, Page, Request, Worker } from 'playwright-core';
import type { World } from '../../sandbox/world';
import type { AppPage, Name } from '../AppPage';
import { GLANCE, LEAST_PATIENCE, PATIENCE, toMilliseconds } from '../duration';
import { BrowserFound } from './BrowserFound';
import { isDatabaseBusy } from './databaseWork';

const pressable = ['button', 'link', 'tab', 'radio', 'checkbox', 'switch', 'menuitem'] as const;

/** How long a single press may take in real time. The limit is long because machines can be busy. */
const ACTION_LIMIT = 120_000;

/** How much time passes between two looks at the screen. It is too short to miss a message. */
const STEP = 500;

/** How much time passes between two looks at an action that has not ended yet. */
const FRAME = 16;

/** Whether a connection stays open as long as the app. */
const isLasting = (request: Request) =>
  request.resourceType() === 'eventsource' || request.url().includes('/socket.io');

/** Waits until a worker has handled the page's messages. */
const isAtHand = (worker: Worker) =>
  worker.evaluate('new Promise((done) => setTimeout(done))').catch(() => undefined);

/** The app in a browser. Its clock stands still until a test lets time pass. */
export class BrowserPage implements AppPage {
  readonly place = 'browser';
  readonly page;
  /** Errors of the page that nothing has caught. */
  readonly errors: string[] = [];
  private readonly unanswered = new Set<Request>();
  /** How many requests the page has sent. */
  private requests = 0;
  /** The number of the last message about the simulated phone that the page has received. */
  private lastNews = Number.POSITIVE_INFINITY;

  constructor(
    /** Playwright's page, for tests that run only in browsers. */
    readonly tab: Page,
    private readonly services: World,
    network: CDPSession,
    /** The time of the page's clock. */
    private time: number,
  ) {
    tab.setDefaultTimeout(ACTION_LIMIT);
    tab.on('pageerror', (error) => this.errors.push(error.stack ?? error.message));
    tab.on('request', (request) => {
      if (isLasting(request)) return;
      this.requests += 1;
      this.unanswered.add(request);
    });
    tab.on('requestfinished', (request) => this.unanswered.delete(request));
    tab.on('requestfailed', (request) => this.unanswered.delete(request));
    // When a frame is removed, the browser no longer tells how its requests end.
    tab.on('framedetached', (frame) => this.giveUp(frame));
    tab.on('response', (response) => {
      const request = response.request();
      if (request.isNavigationRequest()) this.giveUp(request.frame(), request);
    });
    network.on('Network.eventSourceMessageReceived', ({ eventId }) => {
      this.lastNews = Number(eventId);
    });
    this.page = Object.assign(new BrowserFound(tab.locator('html'), this), {
      clock: {
        runFor: async (milliseconds: number) => {
          await this.hear();
          await this.runFor(milliseconds);
        },
        fastForward: async (time: number | string) => {
          this.time += toMilliseconds(time);
          await tab.clock.fastForward(time);
        },
      },
      keyboard: tab.keyboard,
    });
  }

  async open(address = '/'): Promise<void> {
    this.lastNews = Number.POSITIVE_INFINITY;
    await this.tab.goto(address);
  }

  press = (name: Name) => this.control(name).click();
  pressTwice = (name: Name) => this.control(name).tapTwice();
  fill = (label: Name, text: string) => this.field(label).fill(text);

  sees = (text: Name) => this.text(text).waitFor();
  seesNo = (text: Name) => this.text(text).waitFor({ state: 'hidden' });

  async seesInPage(text: string): Promise<void> {
    const found = this.tab.frameLocator('iframe').getByText(text);
    await new BrowserFound(found.first(), this).waitFor();
  }

  async seesNoPage(): Promise<void> {
    await new BrowserFound(this.tab.locator('iframe'), this).waitFor({ state: 'detached' });
  }

  async seesDocument(): Promise<void> {
    const isDrawn = () => {
      const page = [...document.querySelectorAll('canvas')].at(-1);
      const { data } = page?.getContext('2d')?.getImageData(0, 0, page.width, page.height) ?? {};
      return Boolean(
        data?.some((value, at) => at % 4 === 3 && value > 0 && (data[at - 1] ?? 255) < 100),
      );
    };
    await this.until(() => this.tab.evaluate(isDrawn), 'a document');
  }

  async pressPin(name: string): Promise<void> {
    const pin = this.tab.locator(`[aria-label="${name}"]`).first();
    await new BrowserFound(pin, this).waitFor({ state: 'attached' });
    await pin.dispatchEvent('click');
  }

  async canPress(name: Name): Promise<void> {
    const ready = this.tab.locator(':enabled:not([aria-busy=true])');
    await new BrowserFound(this.control(name).locator.and(ready), this).waitFor();
  }

  async canWrite(label: Name): Promise<void> {
    const focused = this.tab.locator(':focus');
    await new BrowserFound(this.field(label).locator.and(focused), this).waitFor();
  }

  async hears(text: Name): Promise<void> {
    const spoken = this.tab.locator(':focus, [aria-live=polite]', { hasText: text });
    await new BrowserFound(spoken.last(), this).waitFor();
  }

  now = () => this.time;

  async leaveAndReturn(): Promise<void> {
    await this.hear();
    for (const visibilityState of ['hidden', 'visible']) {
      await this.tab.evaluate((value) => {
        Object.defineProperty(document, 'visibilityState', { value, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }, visibilityState);
    }
  }

  /** Browsers keep no copies. */
  async hasNoCopies(): Promise<void> {}

  async forget(): Promise<void> {
    await this.tab.evaluate(() => localStorage.clear());
  }

  async settle(): Promise<void> {
    await this.hear();
    let before: number;
    do {
      before = this.requests;
      // The page reports the phone's actions a moment later, and an answer may lead to new requests.
      await this.runFor(50);
      await this.until(() => !this.isWaiting(), 'all answers');
    } while (this.requests > before);
  }

  control(name: Name): BrowserFound {
    const [first, ...others] = pressable.map((role) =>
      this.tab.getByRole(role, { name, exact: typeof name === 'string' }),
    ) as [Locator, ...Locator[]];
    const any = others.reduce((either, other) => either.or(other), first);
    return new BrowserFound(any.last(), this, `the control ${name}`);
  }

  field(label: Name): BrowserFound {
    return this.page.getByRole('textbox', { name: label, exact: typeof label === 'string' }).last();
  }

  /** Lets time pass until `hasCome` gives true. */
  async until(hasCome: () => boolean | Promise<boolean>, what: string): Promise<void> {
    const end = this.time + PATIENCE;
    const earliestEnd = performance.now() + LEAST_PATIENCE;
    await this.hear();
    while (!(await hasCome())) {
      if (this.time > end && performance.now() > earliestEnd) {
        const unanswered = [...this.unanswered].map((request) => request.url());
        throw new Error(
          `Waited in vain for ${what}; unanswered: ${unanswered.join(' ') || 'none'}`,
        );
      }
      await this.pass();
    }
  }

  /** Lets only a little time pass until the action has ended, because it takes longer on a busy machine. */
  async during(deed: Promise<void>): Promise<void> {
    const isDone = deed.then(() => true);
    while (!(await Promise.race([isDone, pause(100)]))) await this.runFor(FRAME);
  }

  /** Lets time pass for a look at the screen. */
  rest = () => this.runFor(GLANCE);

  /** Stops waiting for the requests of a frame, except for the request for its next page. */
  private giveUp(frame: Frame, next?: Request): void {
    for (const request of this.unanswered) {
      if (request !== next && request.frame() === frame) this.unanswered.delete(request);
    }
  }

  /** Waits until the page has received all changes that the test has made to the phone. */
  private async hear(): Promise<void> {
    while (this.services.lastNews > this.lastNews) await pause(1);
  }

  /** Lets a little time pass. While an answer is awaited, the app's time passes no faster than real time. */
  private async pass(): Promise<void> {
    // The app gives up a slow database, so its clock stands still while a busy machine answers.
    while (await this.tab.evaluate(isDatabaseBusy).catch(() => false)) await pause(1);
    if (this.isWaiting()) {
      await pause(20);
      await this.runFor(20);
    } else {
      await Promise.all(this.tab.workers().map(isAtHand));
      await this.runFor(STEP);
    }
  }

  /** Whether the page waits for an answer that no test holds back. */
  private isWaiting(): boolean {
    return this.unanswered.size > this.services.holds.waiting;
  }

  private async runFor(milliseconds: number): Promise<void> {
    this.time += milliseconds;
    try {
      await this.tab.clock.runFor(milliseconds);
    } catch (error) {
      // While the page changes, it has no clock. This is no error of the app.
      if (!/context|navigat|closed/i.test(String(error))) this.errors.push(String(error));
    }
  }

  private text(text: Name): BrowserFound {
    const found = this.tab.getByText(text, { exact: typeof text === 'string' });
    return new BrowserFound(found.filter({ visible: true }).first(), this);
  }
}
