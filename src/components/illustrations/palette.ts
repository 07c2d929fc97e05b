/**
 * How our illustrations are drawn, so that all of them look like one hand's work.
 *
 * - Flat shapes without outlines. Depth comes from one darker tone of the same colour, never from
 *   gradients or shadows.
 * - A scene stands on a disc. Its lower part is cut by the disc, its upper part may rise above it.
 * - Lines are for details only (mouth, folds, screens): 3 wide on a 360-wide canvas, round ends.
 * - People are seen from the waist up, the face 3 : 8 as wide as the shoulders. Faces have dark eyes
 *   with a glint, an arched brow, the shadow of a nose, a soft smile and warm cheeks. Hair has volume:
 *   a darker mass behind the head, a lighter strand in front.
 * - Hands hold or show something: one shape in one tone, fingers parted by short darker lines.
 * - Skin, hair and age vary from picture to picture. Clothes and things take the colours below.
 */
export const ink = '#002E30';
export const teal = { base: '#005357', shade: '#003B3E', light: '#478386', pale: '#D7E5E5' };
export const green = { base: '#86CE31', shade: '#5F9A1C', pale: '#EAF7DA' };
export const lime = '#B4FF2C';
export const orange = { base: '#F37021', shade: '#D95A10', pale: '#FDE6D6' };
export const purple = { base: '#8482F0', shade: '#5F5CD6', pale: '#E7E6FD' };
export const sky = { base: '#53B1FD', shade: '#2E90FA', pale: '#DDF3F6' };
export const sun = '#FFD26E';
export const grey = { base: '#9AA3B7', shade: '#5D6882', light: '#DBDFE2', pale: '#F0F2F4' };
export const white = '#FFFFFF';

export interface Skin {
  base: string;
  shade: string;
  /** Mouth and nose. */
  line: string;
}

export const skins = {
  fair: { base: '#F6C9A8', shade: '#E5A882', line: '#B04A38' },
  tan: { base: '#D9986B', shade: '#BF7A4E', line: '#7F4126' },
  brown: { base: '#A9683F', shade: '#8C5230', line: '#582E18' },
  deep: { base: '#7D4A2E', shade: '#643822', line: '#381C0F' },
} satisfies Record<string, Skin>;
