/*
 * Plays the part of the phone's keyboard: it keeps the text of each field and the focused field,
 * and tells the app what happens to them. Commits and commands from the app change the stored
 * texts, while write and submit act for the person. Moving the focus ends the editing of the old
 * field before the new one hears of its focus.
 */
import { isTextField, type Screen, type ViewNode } from '../Screen';

/** The texts in the fields, and the field that has the focus. */
export class TextFields {
  private focused?: ViewNode;
  private readonly texts = new Map<number, string>();
  /** The texts that the app itself has set. */
  private readonly given = new Map<number, string | undefined>();
  private changes = 0;

  constructor(private readonly screen: Screen) {
    screen.onCommit((views) => {
      for (const { tag, props } of views.filter(isTextField)) {
        // A repeated prop must not undo typing: after a given 'a' and a typed 'ab', another commit
        // with 'a' leaves 'ab'.
        if (this.given.has(tag) && this.given.get(tag) === props.text) continue;
        this.given.set(tag, props.text);
        this.texts.set(tag, props.text ?? '');
      }
    });
    screen.onCommand((view, name, [, text]) => {
      if (!isTextField(view)) return;
      if (name === 'focus') this.focus(view);
      if (name === 'blur' && this.hasFocus(view)) this.blur();
      if (name === 'setTextAndSelection' && typeof text === 'string') {
        this.texts.set(view.tag, text);
      }
    });
  }

  textOf({ tag }: ViewNode): string {
    return this.texts.get(tag) ?? '';
  }

  hasFocus(view: ViewNode): boolean {
    return this.focused?.tag === view.tag;
  }

  write(view: ViewNode, text: string): void {
    this.focus(view);
    this.changes += 1;
    // Without a maxLength, slice gets undefined as its end and keeps the whole text.
    const fitting = text.slice(0, view.props.maxLength);
    this.texts.set(view.tag, fitting);
    this.screen.tell(view, 'topChange', { text: fitting, eventCount: this.changes });
  }

  /** Presses the keyboard's confirm key in the field that has the focus. */
  submit(): void {
    const field = this.focused && this.screen.current(this.focused);
    if (!field) throw new Error('No field has the keyboard');
    this.screen.tell(field, 'topSubmitEditing', { text: this.textOf(field) });
    // With 'submit', the field keeps the focus after the key.
    if (field.props.submitBehavior !== 'submit') this.blur();
  }

  private focus(view: ViewNode): void {
    if (this.hasFocus(view)) return;
    this.blur();
    this.focused = view;
    this.screen.tell(view, 'topFocus');
  }

  private blur(): void {
    const field = this.focused && this.screen.current(this.focused);
    this.focused = undefined;
    if (!field) return;
    this.screen.tell(field, 'topEndEditing', { text: this.textOf(field) });
    this.screen.tell(field, 'topBlur');
  }
}
