import type { Locator } from 'playwright-core';
import type { Found, Name, Role } from '../AppPage';
import type { BrowserPage } from './BrowserPage';
import { isTapIgnored } from './ignoredTaps';

/** Whether only endless animations are running. Layers that are closing would still catch a press. */
const isAtRest = () =>
  document
    .getAnimations()
    .every(({ effect }) => effect?.getComputedTiming().endTime === Number.POSITIVE_INFINITY);

const noPlace = { x: 0, y: 0, width: 0, height: 0 };

/** Something on the page in a browser. The page's time passes while a test waits for it. */
export class BrowserFound implements Found {
  constructor(
    readonly locator: Locator,
    private readonly app: BrowserPage,
    private readonly what = String(locator),
  ) {}

  getByRole = (role: Role, options?: Parameters<Locator['getByRole']>[1]) =>
    this.found(this.locator.getByRole(role, options));
  getByText = (text: Name, options?: { exact?: boolean }) =>
    this.found(this.locator.getByText(text, options));
  getByLabel = (label: Name, options?: { exact?: boolean }) =>
    this.found(this.locator.getByLabel(label, options));
  getByPlaceholder = (text: Name, options?: { exact?: boolean }) =>
    this.found(this.locator.getByPlaceholder(text, options));
  getByTestId = (id: string) => this.found(this.locator.getByTestId(id));

  first = () => this.found(this.locator.first());
  last = () => this.found(this.locator.last());
  nth = (index: number) => this.found(this.locator.nth(index));

  async waitFor({ state = 'visible' }: Parameters<Found['waitFor']>[0] = {}): Promise<void> {
    const isThere = {
      visible: () => this.isVisible(),
      hidden: async () => !(await this.isVisible()),
      attached: async () => (await this.count()) > 0,
      detached: async () => (await this.count()) === 0,
    };
    await this.app.until(isThere[state], `${this.what}, ${state}`);
  }

  /** Presses as a person does: once nothing moves, and again if the app has ignored the first tap. */
  async click(): Promise<void> {
    do {
      await this.comeToRest();
      await this.app.during(this.locator.click());
    } while (await this.app.tab.evaluate(isTapIgnored));
  }

  /** Taps twice at the same place, without a look in between. */
  async tapTwice(): Promise<void> {
    await this.comeToRest();
    // Brings it into view first, because no time may pass between the taps.
    await this.app.during(this.locator.hover());
    const { x, y, width, height } = (await this.locator.boundingBox()) ?? noPlace;
    await this.app.tab.mouse.dblclick(x + width / 2, y + height / 2);
  }

  async fill(text: string): Promise<void> {
    await this.waitFor();
    await this.app.during(this.locator.fill(text));
  }

  async pressSequentially(text: string): Promise<void> {
    await this.waitFor();
    await this.app.during(this.locator.pressSequentially(text));
  }

  count = () => this.locator.count();
  inputValue = () => this.locator.inputValue();
  isChecked = () => this.locator.isChecked();
  isDisabled = () => this.locator.isDisabled();
  isVisible = () => this.locator.isVisible();
  textContent = () => this.locator.textContent();

  /** Waits until the control is enabled and has stopped moving, as a person does before a press. */
  private async comeToRest(): Promise<void> {
    const enabled = this.locator.and(this.app.tab.locator(':not([aria-disabled=true])'));
    await this.app.until(() => enabled.isVisible(), `${this.what}, ready to be pressed`);
    await this.app.rest();
    await this.app.tab.waitForFunction(isAtRest);
  }

  private found = (locator: Locator) => new BrowserFound(locator, this.app);
}
