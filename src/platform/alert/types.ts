/** Shows the system's message box and completes when the user has closed it. */
export type ShowAlert = (title: string, message?: string) => Promise<void>;
