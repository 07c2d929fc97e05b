type PlaceName = 'browser' | 'android' | 'ios';

export type Name = string | RegExp;

/**
 * The open app. A test uses it as a person does: it reads texts and presses controls. The app's clock
 * stands still until a test waits for something. Then time passes quickly, but slowly while the app waits
 * for an answer. All members work in all places. If a test needs more, add it here, for browsers and phones.
 */
export interface AppPage {
  readonly place: PlaceName;
  readonly page: Page;
  /** Starts the app. If it is open, closes it first. */
  open(): Promise<void>;
  press(name: Name): Promise<void>;
  /**
   * Taps a control twice quickly, without a look at what the first tap has changed. Browsers tap at the
   * same place. Phones have no places here, so `behind` names what lies there after the first tap.
   */
  pressTwice(name: Name, options?: { behind?: Name }): Promise<void>;
  fill(label: Name, text: string): Promise<void>;
  /** Waits until the text can be read on the screen. */
  sees(text: Name): Promise<void>;
  /** Waits until the text is gone. */
  seesNo(text: Name): Promise<void>;
  /** Waits until a web page inside the app shows the text. */
  seesInPage(text: string): Promise<void>;
  /** Waits until the app shows no web page. */
  seesNoPage(): Promise<void>;
  /** Waits until the app shows a document with something on its page. */
  seesDocument(): Promise<void>;
  /** Presses a pin on the map. `press` can't find pins, because screen readers use a list instead. */
  pressPin(name: string): Promise<void>;
  /** Waits until the control can be pressed and is not busy. */
  canPress(name: Name): Promise<void>;
  /** Waits until the field has the focus. */
  canWrite(label: Name): Promise<void>;
  /** Waits until screen readers say the text by themselves, without a swipe or tap. */
  hears(text: Name): Promise<void>;
  /** The control with this name. If there are several, the one on the top layer. */
  control(name: Name): Found;
  field(label: Name): Found;
  /** The time of the app's clock, in milliseconds. */
  now(): number;
  /** Switches to another app and back. */
  leaveAndReturn(): Promise<void>;
  /** Waits until the app's cache has no files, such as copies of chosen pictures. */
  hasNoCopies(): Promise<void>;
  /** Deletes everything that the app has stored on the phone. */
  forget(): Promise<void>;
  /** Waits until all requests have been sent and answered, except for those that a test holds back. */
  settle(): Promise<void>;
  /** Lets time pass until `hasCome` gives true. If that never happens, the error names `what`. */
  until(hasCome: () => boolean | Promise<boolean>, what: string): Promise<void>;
}

/** The members of Playwright's page that also work on phones. Playwright's documentation explains them. */
interface Page extends Finder {
  readonly clock: {
    /** Lets time pass. Timers run when they are due. */
    runFor(milliseconds: number): Promise<void>;
    /** Jumps ahead, as if the phone had slept. "10:00" means ten minutes. */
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

/** Something on the screen. Each use searches again, and actions wait until it is there. */
export interface Found extends Finder {
  first(): Found;
  last(): Found;
  nth(index: number): Found;
  waitFor(options?: { state?: 'visible' | 'hidden' | 'attached' | 'detached' }): Promise<void>;
  click(): Promise<void>;
  fill(text: string): Promise<void>;
  pressSequentially(text: string): Promise<void>;
  count(): Promise<number>;
  inputValue(): Promise<string>;
  isChecked(): Promise<boolean>;
  isDisabled(): Promise<boolean>;
  isVisible(): Promise<boolean>;
  textContent(): Promise<string | null>;
}
