/** A browser lifts what is above the keyboard by itself. */
export const useKeyboardOffset = (_enabled: boolean) => 0;
