export type Question<Option extends string> = {
  title: string;
  /** Shown on Android only; the sheet of iPhones has just the title. */
  message?: string;
  /** The texts of the buttons. Android shows at most two beside `cancel`. */
  options: readonly Option[];
  cancel: string;
};

/** Asks the user in the system's dialog or sheet. Gives null if the user chooses nothing. */
export type Choose = <Option extends string>(question: Question<Option>) => Promise<Option | null>;
