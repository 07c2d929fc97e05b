/*
 * Describes views by role, text, label, placeholder or test id and acts on those that match. A
 * search holds functions instead of views, so each question or action runs the whole chain again
 * on the screen as it is at that moment. `PhoneFound` is itself a `Search`, which looks inside its
 * own matches. Waiting, touching and writing are left to the `PhonePage` that is handed on along
 * the chain.
 */
import type { Finder, Found, Name, Role } from '../AppPage';
import type { PhonePage } from './PhonePage';
import { isText, textOf, type ViewNode } from './Screen';
import { fits, isMarked, labelOf, roleOf } from './semantics';

interface RoleOptions {
  name?: Name;
  exact?: boolean;
  checked?: boolean;
}

/** Finds views by their role, text or label. */
export class Search implements Finder {
  constructor(
    readonly what: string,
    /** Gives the views to search. Called again for each search. */
    private readonly within: () => ViewNode[],
    protected readonly app: PhonePage,
  ) {}

  getByRole(role: Role, { name, exact, checked }: RoleOptions = {}): PhoneFound {
    return this.find(`the ${role} ${name ?? ''}`, (view) => {
      // Without `checked`, views in either state match. With `false`, only unmarked ones do.
      const hasState = checked === undefined || isMarked(view) === checked;
      return roleOf(view) === role && hasState && fits(name, labelOf(view), exact);
    });
  }

  getByText(text: Name, { exact }: { exact?: boolean } = {}): PhoneFound {
    return this.find(`the text ${text}`, (view) => isText(view) && fits(text, textOf(view), exact));
  }

  /**
   * Compares only the label that the app has set itself, unlike `getByRole`, which uses `labelOf`.
   * A missing or empty label never matches.
   */
  getByLabel(label: Name, { exact }: { exact?: boolean } = {}): PhoneFound {
    return this.find(`what is called ${label}`, ({ props }) =>
      Boolean(props.accessibilityLabel && fits(label, props.accessibilityLabel, exact)),
    );
  }

  getByPlaceholder(text: Name, { exact }: { exact?: boolean } = {}): PhoneFound {
    return this.find(`the field with ${text}`, ({ props }) =>
      Boolean(props.placeholder && fits(text, props.placeholder, exact)),
    );
  }

  getByTestId(id: string): PhoneFound {
    return this.find(`the test id ${id}`, ({ props }) => props.testID === id);
  }

  private find(what: string, isMeant: (view: ViewNode) => boolean): PhoneFound {
    return new PhoneFound(what, () => this.within().filter(isMeant), this.app);
  }
}

/** The views that match a search. */
export class PhoneFound extends Search implements Found {
  constructor(
    what: string,
    /** Gives the views that match now. */
    readonly all: () => ViewNode[],
    app: PhonePage,
  ) {
    // A search in these results covers the visible views inside each match, but not the match
    // itself. If one match lies inside another, the views in the inner one are listed twice.
    super(what, () => all().flatMap((view) => app.inside(view)), app);
  }

  first = () => this.pick((views) => views.slice(0, 1));
  last = () => this.pick((views) => views.slice(-1));
  /**
   * An index past the end gives an empty result, not an error. So does -1, since `slice(-1, 0)` is
   * empty; `last` is the way to the final match.
   */
  nth = (index: number) => this.pick((views) => views.slice(index, index + 1));

  exists = (): boolean => this.all().length > 0;

  /** The first view that can be pressed now. */
  ready(): ViewNode | undefined {
    // Disabled, busy or blocked views are passed over, so this may be a later match than the one
    // `one` gives.
    return this.all().find((view) => {
      const { disabled, busy } = view.props.accessibilityState ?? {};
      return !disabled && !busy && this.app.isWithinReach(view);
    });
  }

  async waitFor({ state = 'visible' }: { state?: string } = {}): Promise<void> {
    // Any other state, such as "hidden", means waiting until nothing matches.
    const shouldExist = state === 'visible' || state === 'attached';
    await this.app.until(() => this.exists() === shouldExist, `${this.what}, ${state}`);
  }

  /** Presses as a person does: once nothing moves, and again if the app has ignored the first tap. */
  async click(): Promise<void> {
    let isTaken = false;
    while (!isTaken) {
      await this.app.until(() => this.ready() !== undefined, `${this.what}, ready to be pressed`);
      // After this pause `tap` looks for a ready view again instead of using the one found before,
      // whose description may be out of date.
      await this.app.rest();
      // The view may be gone by now.
      isTaken = this.tap();
    }
    await this.app.react();
  }

  /** Taps at once. Gives false if nothing could react. */
  tap(): boolean {
    const view = this.ready();
    return view !== undefined && this.app.touch(view);
  }

  async fill(text: string): Promise<void> {
    await this.waitFor();
    this.app.write(this.one(), text);
    await this.app.react();
  }

  async pressSequentially(text: string): Promise<void> {
    // Each sign is added to what the field holds by then, so changes the app makes to the text are
    // kept. Typing "ab" into a field with "x" writes "xa", then "xab". The value is read before
    // `fill` waits, so the field must already be there.
    for (const sign of text) await this.fill((await this.inputValue()) + sign);
  }

  count = async () => this.all().length;
  inputValue = async () => this.app.textIn(this.one());
  isChecked = async () => isMarked(this.one());
  isDisabled = async () => Boolean(this.one().props.accessibilityState?.disabled);
  isVisible = async () => this.exists();
  textContent = async () => textOf(this.one());

  /**
   * For questions that need a view: they fail if nothing matches, while `count` gives 0 and
   * `isVisible` gives false.
   */
  private one(): ViewNode {
    const [view] = this.all();
    if (!view) throw new Error(`Not on the screen any more: ${this.what}`);
    return view;
  }

  private pick(choose: (views: ViewNode[]) => ViewNode[]): PhoneFound {
    return new PhoneFound(this.what, () => choose(this.all()), this.app);
  }
}
