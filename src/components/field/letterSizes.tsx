import type { ComponentProps } from 'react';
import { TextInput as NativeTextInput } from 'react-native';
import type { TextInput } from 'react-native-paper';

type LetterSizes = Pick<ComponentProps<typeof TextInput>, 'maxFontSizeMultiplier' | 'render'>;

const LARGEST = 1.7;

/**
 * Limits how much the letters of a field grow with the phone's text size, because many fields have a fixed
 * height.
 */
export const filledLetters: LetterSizes = { maxFontSizeMultiplier: LARGEST };

/** For outlined fields: only the typed text grows. The outline has no room for a larger label. */
export const outlinedLetters: LetterSizes = {
  maxFontSizeMultiplier: 1,
  render: (input) => <NativeTextInput {...input} maxFontSizeMultiplier={LARGEST} />,
};
