import type { AppPage } from './AppPage';

/** The place where tests run: a browser, an Android phone or an iPhone. */
export interface Place<App extends AppPage = AppPage> {
  /** Gives a test a new browser profile or a new phone. */
  visit(): Promise<Visit<App>>;
  close(): Promise<void>;
}

interface Visit<App extends AppPage = AppPage> {
  app: App;
  /** The app's errors that nothing has caught or shown. */
  faults(): string[];
  /** Describes the screen, to help find the reason for a failure. */
  describe(test: string): Promise<string>;
  end(): Promise<void>;
}
