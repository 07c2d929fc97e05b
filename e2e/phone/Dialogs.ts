import type { Phone } from './Phone';

export interface Dialog {
  title: string;
  message?: string;
  /** The buttons in the app's order. The last button cancels. */
  buttons: string[];
  onPress: (button: string) => void;
}

/** The system's dialogs. A dialog stays above the app until one of its buttons is pressed. */
export class Dialogs {
  private readonly shown: Dialog[] = [];

  constructor(private readonly phone: Phone) {}

  get top(): Dialog | undefined {
    return this.shown.at(-1);
  }

  show(dialog: Dialog): void {
    const { title, message, buttons } = dialog;
    this.phone.presentation.begin(`the system's dialog "${title}"`);
    // A dialog with one button closes by itself, because browsers also close such a message without the test.
    if (buttons.length < 2) {
      this.phone.device.report('alert', { title, message });
      this.phone.clock.start(() => dialog.onPress(buttons[0] ?? ''), 300);
      return;
    }
    this.phone.device.report('choice', { title, message, options: buttons.slice(0, -1) });
    this.shown.push(dialog);
  }

  press(button: string): void {
    this.shown.pop()?.onPress(button);
  }
}
