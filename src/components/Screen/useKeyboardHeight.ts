/** A browser keeps what is in use above the keyboard by itself. */
export const useKeyboardHeight = () => 0;
