/**
 * Keeps the cursor in its place when a mask changes the text, so that users can correct a digit in the
 * middle. Browsers would move it to the end.
 */
export function keepCaret(event: { target: unknown }) {
  const field = event.target;
  if (!(field instanceof HTMLInputElement) || field.selectionEnd === null) return;
  const typed = field.value;
  const following = count(typed.slice(field.selectionEnd));

  queueMicrotask(() => {
    if (field.value === typed) return;
    let caret = field.value.length;
    while (caret > 0 && count(field.value.slice(caret)) < following) caret -= 1;
    field.setSelectionRange(caret, caret);
  });
}

const count = (text: string) => text.replace(/[^\p{L}\d]/gu, '').length;
