export type SnackBarType = 'default' | 'info' | 'infoBlue' | 'warning' | 'success' | 'error';

export interface SnackBarAction {
  label: string;
  onClick: () => void;
}

/** A message in the queue. */
export interface SnackBarAlert {
  id: string;
  type: SnackBarType;
  message?: string;
  action: SnackBarAction | null;
  /** Stored but not used: the queue decides how long a message is shown. */
  autoHideDuration: number | null;
  isVorna: boolean | null;
  closeOption?: boolean;
  handleDismiss: (id: string) => void;
}

export interface AlertOptions {
  message?: string;
  action?: SnackBarAction | null;
  autoHideDuration?: number | null;
  /** Uses the look of the new interface. */
  isVorna?: boolean | null;
}

export interface ClosableAlertOptions extends AlertOptions {
  /** Adds a close button to the old look. */
  closeOption?: boolean;
}

export interface Status {
  addAlert: (options: ClosableAlertOptions & { type?: SnackBarType }) => void;
  addInfo: (options: AlertOptions) => void;
  addError: (options: AlertOptions) => void;
  addWarning: (options: ClosableAlertOptions) => void;
  addSuccess: (options?: AlertOptions) => void;
  addInfoBlue: (options?: AlertOptions) => void;
  addApiError: (options?: AlertOptions) => void;
  addConnectionError: (options?: AlertOptions) => void;
  /** Can also be called with the server's list of errors. Then it shows the default text. */
  addValidationError: (options?: AlertOptions | readonly unknown[]) => void;
  removeErrors: () => void;
}
