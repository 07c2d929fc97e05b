import type { Phone } from './Phone';

export interface Dialog {
  title: string;
  message?: string;
  /** In the order in which they were given; the last one leaves everything as it is. */
  buttons: string[];
  onPress: (button: string) => void;
}

/** The system's own dialogs, which lie above the app until one of their buttons is pressed. */
export class Dialogs {
  private readonly shown: Dialog[] = [];

  constructor(private readonly phone: Phone) {}

  get top(): Dialog | undefined {
    return this.shown.at(-1);
  }

  show(dialog: Dialog): void {
    const { title, message, buttons } = dialog;
    this.phone.presentation.begin(`the system's dialog "${title}"`);
    // In browsers a message alone stops the page until it is closed: nobody has to press there.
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
