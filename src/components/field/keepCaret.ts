/**
 * Keeps the cursor in its place when a mask changes the text, so that users can correct a digit in the
 * middle. Browsers would move it to the end.
 */
export function keepCaret(event: { target: unknown }) {
  const field = event.target;
  if (!(field instanceof HTMLInputElement) || field.selectionEnd === null) return;
  const typed = field.value;
  const following = signsOf(typed.slice(field.selectionEnd)).length;

  queueMicrotask(() => {
    if (field.value === typed) return;
    const [before, after] = [signsOf(typed), signsOf(field.value)];
    // A full field loses its last signs when others are typed in the middle.
    const cutOff = before.startsWith(after) ? before.length - after.length : 0;
    let caret = field.value.length;
    while (caret > 0 && signsOf(field.value.slice(caret)).length < following - cutOff) caret -= 1;
    field.setSelectionRange(caret, caret);
  });
}

/** The letters and digits of a text, without the signs of a mask. */
const signsOf = (text: string) => text.replace(/[^\p{L}\d]/gu, '');
