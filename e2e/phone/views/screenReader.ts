import type { Phone } from '../Phone';
import { isText, isTextField, type Screen, type ViewNode, withAllInside } from '../Screen';
import { isSilent, labelOf } from '../semantics';

/** Keeps what a screen reader says because of the app, and not because of a swipe or tap. */
export class ScreenReader {
  /** The view that the app has moved the focus to last. */
  private focused?: ViewNode;
  /** The last text that was said wherever the focus was. */
  private announced = '';

  constructor(
    private readonly phone: Phone,
    private readonly screen: Screen,
  ) {
    const { clock } = phone;
    /** How many timers had run when the app first described each view. */
    const described = new Map<number, number>();
    screen.onCommit((views) => {
      for (const { tag } of views) {
        if (!described.has(tag)) described.set(tag, clock.timersRun);
      }
    });
    screen.onFocus((view) => {
      // Phones draw new views after the app's current work, and can't find them before.
      if (described.get(view.tag) === clock.timersRun) {
        phone.complain(`The screen reader can't find "${labelOf(view)}", which isn't drawn yet`);
        return;
      }
      this.focused = this.stopAt(view) ?? this.focused;
    });
    if (phone.platform === 'android') this.followLiveRegions();
  }

  /** The texts that people have heard last. */
  get said(): string[] {
    const view = this.focused && this.screen.current(this.focused);
    return view ? [labelOf(view), this.announced] : [this.announced];
  }

  announce(text: string): void {
    this.announced = text;
  }

  /** The view that is read when the app moves the focus to `view`. Undefined if it can't be read. */
  private stopAt(view: ViewNode): ViewNode | undefined {
    // VoiceOver begins with the first stop inside a view. TalkBack needs the stop itself.
    const views = this.phone.platform === 'ios' ? withAllInside(view) : [view];
    const tags = new Set(views.map(({ tag }) => tag));
    return this.screen
      .roots()
      .flatMap(stopsIn)
      .find(({ tag }) => tags.has(tag));
  }

  /** TalkBack says what changes in a live region, but not what the region contains when it appears. */
  private followLiveRegions(): void {
    const texts = new Map<number, string>();
    this.screen.onCommit((views) => {
      for (const view of views) {
        if (!/polite|assertive/.test(String(view.props.accessibilityLiveRegion))) continue;
        const text = labelOf(view);
        const before = texts.get(view.tag) ?? text;
        texts.set(view.tag, text);
        if (text && text !== before) this.announce(text);
      }
    });
  }
}

/** The views at which a screen reader stops. It reads an accessible view as a whole. */
function stopsIn(view: ViewNode): ViewNode[] {
  if (isSilent(view)) return [];
  const isStop = view.props.accessible === true || isText(view) || isTextField(view);
  return isStop ? [view] : view.children.flatMap(stopsIn);
}
