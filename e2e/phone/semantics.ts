import type { Name, Role } from '../AppPage';
import { isDialog, isText, isTextField, textOf, type ViewNode } from './Screen';

// What views are to a person, told as the tests do.

export const pressable: readonly string[] = [
  'button',
  'checkbox',
  'link',
  'menuitem',
  'radio',
  'switch',
  'tab',
] satisfies Role[];

export function roleOf(view: ViewNode): string {
  if (isTextField(view)) return 'textbox';
  if (isDialog(view)) return 'dialog';
  const role = view.props.accessibilityRole || view.props.role || '';
  return role === 'header' ? 'heading' : role;
}

/** What a screen reader says of a view: its label, or else all that it holds. */
export function labelOf(view: ViewNode): string {
  const { accessibilityLabel, placeholder } = view.props;
  return accessibilityLabel ?? (isTextField(view) ? (placeholder ?? '') : spoken(view));
}

function spoken(view: ViewNode): string {
  if (isSilent(view)) return '';
  if (view.props.accessibilityLabel) return view.props.accessibilityLabel;
  if (isText(view)) return textOf(view);
  return view.children.map(spoken).filter(Boolean).join(' ');
}

/** Whether screen readers pass by the view and all in it. */
export const isSilent = ({ props }: ViewNode): boolean =>
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants';

export function fits(wanted: Name | undefined, text: string, isExact = false): boolean {
  if (wanted === undefined) return true;
  const given = tidy(text);
  if (wanted instanceof RegExp) return wanted.test(given);
  if (isExact) return given === tidy(wanted);
  return given.toLowerCase().includes(tidy(wanted).toLowerCase());
}

const tidy = (text: string) => text.replace(/\s+/g, ' ').trim();
