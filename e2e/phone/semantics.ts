import type { Name, Role } from '../AppPage';
import { isDialog, isText, isTextField, textOf, type ViewNode } from './Screen';

// Finds the role, name and state that a person knows a view by. Tests use the same words.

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

/** The name of a view: its label, otherwise the text inside it, otherwise the labels of its icons. */
export function labelOf(view: ViewNode): string {
  const { accessibilityLabel, placeholder = '' } = view.props;
  if (accessibilityLabel !== undefined) return accessibilityLabel;
  if (isTextField(view)) return placeholder;
  const within = spokenIn(view);
  const texts = within.filter(isText).map((text) => text.props.accessibilityLabel ?? textOf(text));
  return texts.join(' ') || within.map(({ props }) => props.accessibilityLabel ?? '').join(' ');
}

const spokenIn = (view: ViewNode): ViewNode[] => {
  if (isSilent(view)) return [];
  return isText(view) ? [view] : [view, ...view.children.flatMap(spokenIn)];
};

export function isMarked({ name, props }: ViewNode): boolean {
  const { accessibilityState: state, on, value } = props;
  if (/Switch/.test(name)) return (on ?? value) === true;
  return state?.checked === true || state?.selected === true;
}

/** Whether screen readers ignore the view and everything inside it. */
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
