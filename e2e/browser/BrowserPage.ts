import { setTimeout as pause } from 'node:timers/promises';
import type { Locator, Page, Request } from 'playwright-core';
import type { AppPage, Name } from '../AppPage';

const pressable = ['button', 'link', 'tab', 'radio', 'checkbox', 'switch', 'menuitem'] as const;

/** Nothing moves but what does so for good. A layer on its way out still takes what is pressed. */
const isAtRest = () =>
  document
    .getAnimations()
    .every(({ effect }) => effect?.getComputedTiming().endTime === Number.POSITIVE_INFINITY);

/** Connections that stay open while the app is. */
const isLasting = (request: Request) =>
  request.resourceType() === 'eventsource' || request.url().includes('/socket.io');

/** The app in a browser. */
export class BrowserPage implements AppPage {
  readonly place = 'browser';
  /** Errors that the page threw and nobody caught. */
  readonly errors: string[] = [];
  private readonly unanswered = new Set<Request>();

  constructor(readonly page: Page) {
    page.setDefaultTimeout(30_000);
    page.on('pageerror', (error) => this.errors.push(error.stack ?? error.message));
    page.on('request', (request) => isLasting(request) || this.unanswered.add(request));
    page.on('requestfinished', (request) => this.unanswered.delete(request));
    page.on('requestfailed', (request) => this.unanswered.delete(request));
  }

  async open(address = '/'): Promise<void> {
    await this.page.goto(address);
  }

  async press(name: Name): Promise<void> {
    const control = this.control(name);
    await this.waitUntil(control, 'visible');
    await this.page.waitForFunction(isAtRest);
    await control.click();
  }

  async fill(label: Name, text: string): Promise<void> {
    const field = this.field(label);
    await this.waitUntil(field, 'visible');
    await field.fill(text);
  }

  async sees(text: Name): Promise<void> {
    await this.waitUntil(this.text(text).first(), 'visible');
  }

  async seesNo(text: Name): Promise<void> {
    await this.waitUntil(this.text(text).first(), 'hidden');
  }

  async seesInPage(text: string): Promise<void> {
    await this.waitUntil(this.page.frameLocator('iframe').getByText(text), 'visible');
  }

  async seesNoPage(): Promise<void> {
    await this.page.locator('iframe').waitFor({ state: 'detached' });
  }

  async seesDocument(): Promise<void> {
    await this.page.waitForFunction(() => {
      const page = [...document.querySelectorAll('canvas')].at(-1);
      const { data } = page?.getContext('2d')?.getImageData(0, 0, page.width, page.height) ?? {};
      return data?.some((value, at) => at % 4 === 3 && value > 0 && (data[at - 1] ?? 255) < 100);
    });
  }

  async pressPin(name: string): Promise<void> {
    await this.page.locator(`[aria-label="${name}"]`).first().dispatchEvent('click');
  }

  async canPress(name: Name): Promise<void> {
    const ready = this.page.locator(':enabled:not([aria-busy=true])');
    await this.control(name).and(ready).waitFor();
  }

  async canWrite(label: Name): Promise<void> {
    await this.field(label).and(this.page.locator(':focus')).waitFor();
  }

  now(): Promise<number> {
    return this.page.evaluate(() => Date.now());
  }

  async leaveAndReturn(): Promise<void> {
    for (const visibilityState of ['hidden', 'visible']) {
      await this.page.evaluate((value) => {
        Object.defineProperty(document, 'visibilityState', { value, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }, visibilityState);
    }
  }

  async forget(): Promise<void> {
    await this.page.evaluate(() => localStorage.clear());
  }

  async settle(): Promise<void> {
    await this.page.evaluate(() => new Promise((done) => setTimeout(done, 0)));
    for (let turn = 0; turn < 20 && this.unanswered.size > 0; turn += 1) await pause(50);
  }

  control(name: Name): Locator {
    const [first, ...others] = pressable.map((role) =>
      this.page.getByRole(role, { name, exact: typeof name === 'string' }),
    ) as [Locator, ...Locator[]];
    return others.reduce((either, other) => either.or(other), first).last();
  }

  field(label: Name): Locator {
    return this.page.getByRole('textbox', { name: label, exact: typeof label === 'string' }).last();
  }

  private async waitUntil(target: Locator, state: 'visible' | 'hidden'): Promise<void> {
    const reached = target.waitFor({ state }).then(() => true);
    while (!(await Promise.race([reached, pause(50)]))) {
      // A page that is being left has no clock.
      if (this.unanswered.size === 0) await this.page.clock.runFor(500).catch(() => undefined);
    }
  }

  private text(text: Name): Locator {
    return this.page.getByText(text, { exact: typeof text === 'string' }).filter({ visible: true });
  }
}
