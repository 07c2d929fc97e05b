import type { Locator, Page } from 'playwright-core';

type Name = string | RegExp;

const pressable = ['button', 'link', 'tab', 'radio', 'checkbox', 'switch', 'menuitem'] as const;

/** The open app, as a person uses it: by what is said and what can be pressed. */
export class AppPage {
  /** Errors that the page threw and nobody caught. */
  readonly errors: string[] = [];

  constructor(readonly page: Page) {
    page.setDefaultTimeout(30_000);
    page.on('pageerror', (error) => this.errors.push(error.stack ?? error.message));
  }

  async open(address = '/'): Promise<void> {
    await this.page.goto(address);
  }

  async press(name: Name): Promise<void> {
    await this.control(name).click();
  }

  async fill(label: Name, text: string): Promise<void> {
    await this.field(label).fill(text);
  }

  /** Waits until the text can be read on the screen. */
  async sees(text: Name): Promise<void> {
    await this.text(text).first().waitFor();
  }

  /** Waits until the text is gone. */
  async seesNo(text: Name): Promise<void> {
    await this.text(text).first().waitFor({ state: 'hidden' });
  }

  /** What can be pressed and has this name: the uppermost, where a layer lies over the screen. */
  control(name: Name): Locator {
    const [first, ...others] = pressable.map((role) =>
      this.page.getByRole(role, { name, exact: typeof name === 'string' }),
    ) as [Locator, ...Locator[]];
    return others.reduce((either, other) => either.or(other), first).last();
  }

  field(label: Name): Locator {
    return this.page.getByRole('textbox', { name: label, exact: typeof label === 'string' }).last();
  }

  private text(text: Name): Locator {
    return this.page.getByText(text, { exact: typeof text === 'string' }).filter({ visible: true });
  }
}
