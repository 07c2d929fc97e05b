/** Always 0, because browsers keep the field in use above the keyboard. */
export const useKeyboardHeight = () => 0;
