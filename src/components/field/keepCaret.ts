/**
 * A mask rewrites what was typed, which sends a browser's caret to the end of the field. This keeps
 * it before the same letters and digits, so that a wrong one in the middle can be corrected.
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
