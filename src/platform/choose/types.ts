export type Question<Option extends string> = {
  title: string;
  /** Android's dialog shows it; an iPhone's sheet has the title alone. */
  message?: string;
  /** The texts of the buttons. Android has room for two beside `cancel`. */
  options: readonly Option[];
  cancel: string;
};

/** Lets the user choose in the system's own way; null when nothing was chosen. */
export type Choose = <Option extends string>(question: Question<Option>) => Promise<Option | null>;
