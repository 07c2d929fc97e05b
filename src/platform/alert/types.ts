/** The system's own message box; completes when the user has closed it. */
export type ShowAlert = (title: string, message?: string) => Promise<void>;
