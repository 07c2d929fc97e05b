/** Not set, because browsers don't tell `keepCaret` where the cursor is in a field for e-mail addresses. */
export const loginKeyboard = undefined;
