type PlaceName = 'browser' | 'android' | 'ios';

export type Name = string | RegExp;

/**
 * The open app, as a person uses it: by what is said and what can be pressed. Its clock stands still
 * but while a test waits for something; then the time passes quickly, unless an answer is on its way,
 * which takes as long as the machine needs. What it offers works in all places;
 * what a test needs beyond is added here, for browsers and for phones.
 */
export interface AppPage {
  readonly place: PlaceName;
  readonly page: Page;
  /** Starts the app; again, as after it was closed, when it was open. */
  open(): Promise<void>;
  press(name: Name): Promise<void>;
  fill(label: Name, text: string): Promise<void>;
  /** Waits until the text can be read on the screen. */
  sees(text: Name): Promise<void>;
  /** Waits until the text is gone. */
  seesNo(text: Name): Promise<void>;
  /** Waits until a page of someone else's, which the app shows, has the text. */
  seesInPage(text: string): Promise<void>;
  /** Waits until no such page is there any more. */
  seesNoPage(): Promise<void>;
  /** Waits until a document is open, with something on its page. */
  seesDocument(): Promise<void>;
  /** Presses a pin on the map; screen readers have a list in its place. */
  pressPin(name: string): Promise<void>;
  /** Waits until the control can be pressed and is not busy. */
  canPress(name: Name): Promise<void>;
  /** Waits until the keyboard writes into the field. */
  canWrite(label: Name): Promise<void>;
  /** What can be pressed and has this name: the uppermost, where a layer lies over the screen. */
  control(name: Name): Found;
  field(label: Name): Found;
  /** The app's clock, in milliseconds. */
  now(): number;
  /** The person looks into another app, and comes back. */
  leaveAndReturn(): Promise<void>;
  /** The phone forgets all that the app has stored. */
  forget(): Promise<void>;
  /** Lets what the app is about to send reach the services, and waits for all answers but held ones. */
  settle(): Promise<void>;
  /** Lets the time pass until something has come, which a failure names by `what`. */
  until(hasCome: () => boolean | Promise<boolean>, what: string): Promise<void>;
}

/** The part of a browser page that phones have, too; what it means is told by Playwright. */
interface Page extends Finder {
  readonly clock: {
    /** Lets the time pass, with all that happens in it. */
    runFor(milliseconds: number): Promise<void>;
    /** As when the phone slept: "10:00" for ten minutes. */
    fastForward(time: number | string): Promise<void>;
  };
  readonly keyboard: { press(key: 'Enter'): Promise<void> };
}

export interface Finder {
  getByRole(role: Role, options?: { name?: Name; exact?: boolean; checked?: boolean }): Found;
  getByText(text: Name, options?: { exact?: boolean }): Found;
  getByLabel(label: Name, options?: { exact?: boolean }): Found;
  getByPlaceholder(text: Name, options?: { exact?: boolean }): Found;
  getByTestId(id: string): Found;
}

export type Role =
  | 'alert'
  | 'button'
  | 'checkbox'
  | 'dialog'
  | 'heading'
  | 'link'
  | 'menuitem'
  | 'progressbar'
  | 'radio'
  | 'switch'
  | 'tab'
  | 'textbox';

/** What was looked for: looked up anew each time, and waited for before it is used. */
export interface Found extends Finder {
  first(): Found;
  last(): Found;
  nth(index: number): Found;
  waitFor(options?: { state?: 'visible' | 'hidden' | 'attached' | 'detached' }): Promise<void>;
  click(): Promise<void>;
  dblclick(): Promise<void>;
  fill(text: string): Promise<void>;
  pressSequentially(text: string): Promise<void>;
  count(): Promise<number>;
  inputValue(): Promise<string>;
  isChecked(): Promise<boolean>;
  isDisabled(): Promise<boolean>;
  isVisible(): Promise<boolean>;
  textContent(): Promise<string | null>;
}
