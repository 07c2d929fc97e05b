/*
 * Turns a test's steps into touches, text and waiting on a phone whose clock it moves itself.
 * Lookups go through `Search` and `PhoneFound`, which call back into this class for the views in
 * front, for touches and for the passing of time. Steps that wait end up in `until`, which looks,
 * lets a little time pass and looks again. The views are read anew from the running app for each
 * look, so looking at the screen before the app is open throws an error.
 */
import { setTimeout as pause } from 'node:timers/promises';
import type { AppPage, Name } from '../AppPage';
import { GLANCE, LEAST_PATIENCE, PATIENCE, toMilliseconds } from '../duration';
import type { AppRun } from './AppRun';
import { inFront, isWithinReach } from './front';
import type { Phone } from './Phone';
import { isText, textOf, type ViewNode, withAllInside } from './Screen';
import { PhoneFound, Search } from './Search';
import { fits, isSilent, labelOf, pressable, roleOf } from './semantics';
import { press } from './touch';
import { isDocument } from './views/documents';
import { isWebView } from './views/webPages';

/** How much time passes between two looks at the screen. It is too short to miss a message. */
const STEP = 100;

/** The app on a phone. */
export class PhonePage implements AppPage {
  readonly page;

  constructor(private readonly phone: Phone) {
    const { clock } = phone;
    // The clock and keyboard are added to the search object itself, so `page` is both a finder for
    // the whole screen and the way to reach them.
    this.page = Object.assign(new Search('the screen', () => this.views(), this), {
      clock: {
        runFor: async (milliseconds: number) => {
          await phone.hear();
          await clock.runFor(milliseconds);
        },
        fastForward: (time: number | string) => this.sleep(time),
      },
      keyboard: { press: async () => this.app.fields.submit() },
    });
  }

  get place() {
    return this.phone.platform;
  }

  open = () => this.phone.start();

  async press(name: Name): Promise<void> {
    const { dialogs } = this.phone;
    // A function, because a dialog may open during the wait below. If a dialog's button and a
    // control both fit the name, the button wins.
    const choice = () => dialogs.top?.buttons.find((button) => fits(name, button, true));
    const control = this.control(name);
    await this.until(() => Boolean(choice()) || control.exists(), `the control ${name}`);
    const button = choice();
    if (button) dialogs.press(button);
    else await control.click();
  }

  async pressTwice(name: Name, { behind = name }: { behind?: Name } = {}): Promise<void> {
    await this.press(name);
    // This tap does not wait until something is ready, and its result is dropped, because the
    // first press may have left nothing to tap. With `behind`, the second tap goes to another
    // control than the first.
    this.control(behind).tap();
    await this.react();
  }

  fill = (label: Name, text: string) => this.field(label).fill(text);

  sees = (text: Name) => this.text(text).waitFor();
  /**
   * Waits until no text fits at all: the first match is missing only when there are no matches.
   */
  seesNo = (text: Name) => this.text(text).waitFor({ state: 'hidden' });

  async seesInPage(text: string): Promise<void> {
    const pages = () => this.views().filter(isWebView);
    const isThere = () => pages().some((page) => this.app.pages.textOf(page).includes(text));
    await this.until(isThere, `a page with ${text}`);
  }

  async seesNoPage(): Promise<void> {
    await this.until(() => !this.views().some(isWebView), 'the page to be gone');
  }

  async seesDocument(): Promise<void> {
    const { files } = this.phone.stores;
    // A view whose path has no file counts as 0 bytes. A file of 100 bytes is still too short, one
    // of 101 is enough.
    const isWritten = ({ props }: ViewNode) => (files.get(String(props.path))?.length ?? 0) > 100;
    await this.until(() => this.views().filter(isDocument).some(isWritten), 'a document');
  }

  pressPin = (name: string) => this.page.getByLabel(name, { exact: true }).first().click();

  async canPress(name: Name): Promise<void> {
    const control = this.control(name);
    await this.until(() => control.ready() !== undefined, `the control ${name}, ready`);
  }

  async canWrite(label: Name): Promise<void> {
    const field = this.field(label);
    const hasKeyboard = () => field.all().some((view) => this.app.fields.hasFocus(view));
    await this.until(hasKeyboard, `the field ${label} with the keyboard`);
  }

  async hears(text: Name): Promise<void> {
    // Words that are already in the list when the wait begins count too.
    const isSaid = () => this.app.screenReader.said.some((said) => fits(text, said));
    await this.until(isSaid, `the screen reader to say ${text}`);
  }

  /**
   * Searches only what screen readers can reach. A string must fit the label exactly, a pattern
   * need not. Of several matches the last in the tree's order is meant, and the choice is made
   * anew at each look.
   */
  control(name: Name): PhoneFound {
    const isMeant = (view: ViewNode) =>
      pressable.includes(roleOf(view)) && fits(name, labelOf(view), typeof name === 'string');
    return new PhoneFound(`the control ${name}`, () => this.heard().filter(isMeant), this).last();
  }

  field(label: Name): PhoneFound {
    return this.page.getByRole('textbox', { name: label, exact: typeof label === 'string' }).last();
  }

  now = () => this.phone.clock.now();

  async leaveAndReturn(): Promise<void> {
    await this.phone.hear();
    // The app gets 10 ms in the background to react before it returns. For a long absence there is
    // `sleep`, which jumps the clock instead.
    this.phone.turn('background');
    await this.react();
    this.phone.turn('active');
  }

  async hasNoCopies(): Promise<void> {
    const names = () => [...this.phone.stores.files.keys()];
    const isEmpty = () => !names().some((name) => name.startsWith('/cache/'));
    await this.until(isEmpty, 'the cache to be empty');
  }

  forget = async () => this.phone.stores.clear();

  async settle(): Promise<void> {
    await this.phone.hear();
    let before: number;
    do {
      // Counted anew in each round. If 3 requests were made and an answer leads to a fourth, 4 > 3
      // starts another round. The loop ends after a round without new requests.
      before = this.phone.requests;
      // An answer may lead to new requests.
      await this.phone.clock.runFor(50);
      await this.until(() => !this.phone.isWaiting, 'all answers');
    } while (this.phone.requests > before);
  }

  // Used by PhoneFound

  /** Lets time pass until `hasCome` gives true. */
  async until(hasCome: () => boolean | Promise<boolean>, what: string): Promise<void> {
    const { clock } = this.phone;
    const end = clock.now() + PATIENCE;
    const earliestEnd = performance.now() + LEAST_PATIENCE;
    await this.phone.hear();
    while (!(await hasCome())) {
      // Both limits must have passed. Phone time can run far ahead of real time, so on its own it
      // could end the wait before real work, such as an answer, had a chance to finish.
      if (clock.now() > end && performance.now() > earliestEnd) {
        throw new Error(`Waited in vain for ${what}`);
      }
      // While the app waits for an answer, its time passes no faster than real time.
      await pause(1);
      await clock.runFor(this.phone.isWaiting ? 1 : STEP);
    }
  }

  /** Lets the app react to an action. */
  react = () => this.phone.clock.runFor(10);

  /** Lets time pass for a look at the screen. */
  rest = () => this.phone.clock.runFor(GLANCE);

  /**
   * `inFront` puts the view itself first, so it is cut off here. Otherwise a search inside a view
   * could find that view again.
   */
  inside = (view: ViewNode) => inFront([view]).slice(1);
  isWithinReach = (view: ViewNode) => isWithinReach(this.app.screen, view);
  touch = (view: ViewNode) => press(this.app.screen, view, this.phone.clock.now());
  write = (view: ViewNode, text: string) => this.app.fields.write(view, text);
  textIn = (view: ViewNode) => this.app.fields.textOf(view);

  /** Describes the screen, to help find the reason for a failure. */
  describe(): string {
    const texts = this.views().filter(isText).map(textOf).filter(Boolean);
    const controls = this.heard().filter((view) => pressable.includes(roleOf(view)));
    return [
      `Texts: ${texts.join(' | ')}`,
      `Controls: ${controls.map(labelOf).join(' | ')}`,
      `Natives without a stand-in, the newest last: … ${[...this.phone.unknownNatives].slice(-8).join(' ')}`,
    ].join('\n');
  }

  /**
   * Read from the phone at each use, so that no earlier run of the app is kept here.
   */
  private get app(): AppRun {
    if (!this.phone.app) throw new Error('The app is not open');
    return this.phone.app;
  }

  private views = () => inFront(this.app.screen.roots());

  /** The views that screen readers can reach. */
  private heard(): ViewNode[] {
    const views = this.views();
    // Silence covers everything inside a view: if view 5 is silent and holds 6 and 7, all three
    // tags are left out.
    const silent = new Set(
      views
        .filter(isSilent)
        .flatMap(withAllInside)
        .map(({ tag }) => tag),
    );
    return views.filter(({ tag }) => !silent.has(tag));
  }

  private text = (text: Name) =>
    this.page.getByText(text, { exact: typeof text === 'string' }).first();

  private async sleep(time: number | string): Promise<void> {
    // The order matters: the app must be in the background before the clock jumps, and active only
    // afterwards.
    this.phone.turn('background');
    await this.phone.clock.jump(toMilliseconds(time));
    this.phone.turn('active');
  }
}
