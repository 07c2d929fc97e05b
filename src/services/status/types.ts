export type SnackBarType = 'default' | 'info' | 'infoBlue' | 'warning' | 'success' | 'error';

export interface SnackBarAction {
  label: string;
  onClick: () => void;
}

/** One queued message. */
export interface SnackBarAlert {
  id: string;
  type: SnackBarType;
  message?: string;
  action: SnackBarAction | null;
  /** Kept with the alert; the queue alone decides how long it stays. */
  autoHideDuration: number | null;
  isVorna: boolean | null;
  closeOption?: boolean;
  handleDismiss: (id: string) => void;
}

export interface AlertOptions {
  message?: string;
  action?: SnackBarAction | null;
  autoHideDuration?: number | null;
  /** The look of the new interface. */
  isVorna?: boolean | null;
}

export interface ClosableAlertOptions extends AlertOptions {
  /** The classic look also shows the close button. */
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
  /** Also takes the server's list of errors, which shows the default text. */
  addValidationError: (options?: AlertOptions | readonly unknown[]) => void;
  removeErrors: () => void;
}
