/**
 * Keeps the cursor in its place when a mask changes the text, so that users can correct a digit in the
 * middle. Browsers would move it to the end.
 */
export function keepCaret({
  target: field,
  nativeEvent,
}: {
  target: unknown;
  nativeEvent: object;
}) {
  if (!(field instanceof HTMLInputElement) || field.selectionEnd === null) return;
  const typed = field.value;
  const following = signsOf(typed.slice(field.selectionEnd)).length;
  const isBackspace = 'inputType' in nativeEvent && nativeEvent.inputType === BACKSPACE;

  queueMicrotask(() => {
    if (field.value === typed) return;
    const [before, after] = [signsOf(typed), signsOf(field.value)];
    // A full field loses its last signs when others are typed in the middle.
    const cutOff = before.startsWith(after) ? before.length - after.length : 0;
    let caret = field.value.length;
    while (caret > 0 && signsOf(field.value.slice(caret)).length < following - cutOff) caret -= 1;
    // Otherwise the key would stop at a sign of the mask, which comes back each time.
    while (isBackspace && caret > 0 && !signsOf(field.value.charAt(caret - 1))) caret -= 1;
    field.setSelectionRange(caret, caret);
  });
}

const BACKSPACE = 'deleteContentBackward';

/** The letters and digits of a text, without the signs of a mask. */
const signsOf = (text: string) => text.replace(/[^\p{L}\d]/gu, '');
