import type { ComponentProps } from 'react';
import { TextInput as NativeTextInput } from 'react-native';
import type { TextInput } from 'react-native-paper';

type LetterSizes = Pick<ComponentProps<typeof TextInput>, 'maxFontSizeMultiplier' | 'render'>;

const LARGEST = 1.7;

/**
 * How far the letters of a field grow with the phone's text size. Many fields have a fixed height,
 * which holds no larger text.
 */
export const filledLetters: LetterSizes = { maxFontSizeMultiplier: LARGEST };

/** The outline has no room for a larger label; the typed text has. */
export const outlinedLetters: LetterSizes = {
  maxFontSizeMultiplier: 1,
  render: (input) => <NativeTextInput {...input} maxFontSizeMultiplier={LARGEST} />,
};
