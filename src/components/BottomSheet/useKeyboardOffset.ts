/** Android lifts what is above the keyboard by itself, and so does a browser. */
export const useKeyboardOffset = (_enabled: boolean) => 0;
