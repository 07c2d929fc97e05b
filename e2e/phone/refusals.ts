/*
 * Checks the properties of one view and describes each problem as a sentence that begins with the
 * view's name. A general check of every value comes first, followed by checks of the role, font,
 * drawing path and animation. An empty list means that nothing was found.
 */
import { fontNames } from '../../src/theme/fontFiles';
import type { ViewProps } from './Screen';

/** Finds property values that native views refuse, ignore, or show in another way than browsers. */
export function refusalsOf(view: string, props: ViewProps): string[] {
  const { accessibilityRole: role, d: path, fontFamily: font, sourceJson: animation } = props;
  const refusals = Object.entries(props)
    .filter(([name, value]) => !isTaken(name, value))
    .map(([name, value]) => `takes no ${typeof value} ${value} as its ${name}`);
  if (role && !roles.includes(role.toLowerCase())) {
    refusals.push(`has the unknown accessibilityRole "${role}"`);
  }
  if (typeof font === 'string' && !fontNames.includes(font) && !systemFonts.test(font)) {
    refusals.push(`is written in ${font}, which the phone doesn't have`);
  }
  // Removes all numbers, commands and separators, so a drawable path leaves nothing. "M0 0L10 5Z"
  // leaves an empty text, but "M0 NaN" leaves "NN" and is refused.
  if (typeof path === 'string' && path.replace(partOfPath, '') !== '') {
    refusals.push(`can't draw the path "${path}"`);
  }
  if (typeof animation === 'string' && /"data:image\/svg/.test(animation)) {
    refusals.push('shows no SVG within an animation');
  }
  return refusals.map((refusal) => `${view} ${refusal}`);
}

function isTaken(name: string, value: unknown): boolean {
  // NaN and infinite numbers are refused.
  if (typeof value === 'number') return Number.isFinite(value);
  // React Native turns valid colours into numbers, so a text is an invalid colour.
  if (typeof value === 'string') return !/[cC]olor$/.test(name);
  // Functions are taken only as event handlers, such as onPress. Objects, booleans and missing
  // values pass.
  return typeof value !== 'function' || /^on[A-Z]/.test(name);
}

const systemFonts = /^(System|monospace|sans-serif(-\w+)*)$/;

const partOfPath = /[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?|[MZLHVCSQTA\s,]/gi;

const roles =
  'none button dropdownlist togglebutton link search image imagebutton keyboardkey text adjustable summary header alert checkbox combobox menu menubar menuitem progressbar radio radiogroup scrollbar spinbutton switch tab tablist timer list grid pager scrollview horizontalscrollview viewgroup webview drawerlayout slidingdrawer iconmenu toolbar'.split(
    ' ',
  );
