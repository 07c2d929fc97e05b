/*
 * Asks a question in a modal HTML dialog and notes it in the simulated device. Buttons, back key
 * and Escape all just close the dialog; its close event then cleans up and resolves the promise
 * with what was chosen by then.
 */
import { BackHandler } from 'react-native';
import { simulatedDevice } from '@/platform/simulated-device';
import type { Choose, Question } from './types';

/** Shows a dialog like Android's. Where there is no page, as in unit tests, it gives null. */
export const choose: Choose = async (question) => {
  const { title, message, options } = question;
  simulatedDevice.report('choice', { title, message, options });
  return typeof document === 'undefined' ? null : openDialog(question);
};

function openDialog<Option extends string>(question: Question<Option>): Promise<Option | null> {
  return new Promise((resolve) => {
    const dialog = element('dialog', dialogStyle);
    dialog.ariaLabel = question.title;
    const backKey = BackHandler.addEventListener('hardwareBackPress', () => {
      dialog.close();
      // True marks the press as handled, so that it doesn't also reach handlers registered
      // earlier, such as navigation.
      return true;
    });
    // Stays null unless an option is clicked, so every other way of closing counts as no choice.
    let chosen: Option | null = null;
    dialog.addEventListener('close', () => {
      // Without this, the handler would outlive the dialog and swallow later back presses.
      backKey.remove();
      dialog.remove();
      resolve(chosen);
    });

    const buttons = element('div', buttonsStyle);
    // The null at the end makes the cancel button: it takes the cancel text as its label and sets
    // the choice to null.
    for (const option of [...question.options, null]) {
      const button = element('button', buttonStyle, option ?? question.cancel);
      button.addEventListener('click', () => {
        chosen = option;
        dialog.close();
      });
      buttons.append(button);
    }
    dialog.append(element('h2', titleStyle, question.title));
    if (question.message) dialog.append(element('p', messageStyle, question.message));
    dialog.append(buttons);
    document.body.append(dialog);
    // Must follow the append, as `showModal` throws for a dialog outside the document.
    dialog.showModal();
  });
}

function element<Name extends keyof HTMLElementTagNameMap>(name: Name, style: string, text = '') {
  const created = document.createElement(name);
  created.style.cssText = style;
  // Set as text, so markup characters in a title or option appear as they are.
  created.textContent = text;
  return created;
}

const dialogStyle =
  'width: min(312px, calc(100vw - 48px)); box-sizing: border-box; padding: 24px 24px 16px; border: 0; border-radius: 24px; background: #fff; color: #1d1b20; font-family: Roboto-Regular, system-ui, sans-serif; box-shadow: 0 8px 32px rgba(0, 0, 0, 0.24)';
const titleStyle = 'margin: 0 0 12px; font-size: 20px; font-weight: 500';
const messageStyle = 'margin: 0 0 16px; font-size: 15px; line-height: 22px; color: #49454f';
const buttonsStyle = 'display: flex; flex-wrap: wrap; justify-content: flex-end; margin: 0 -12px';
const buttonStyle =
  'padding: 12px; border: 0; background: none; color: #005357; font: inherit; font-size: 15px; font-weight: 600; cursor: pointer';
