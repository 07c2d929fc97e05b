import type { AppPage } from './AppPage';

/** Where tests run: a browser, or a phone of one kind. */
export interface Place<App extends AppPage = AppPage> {
  /** For one test: a new profile, or a new phone. */
  visit(): Promise<Visit<App>>;
  close(): Promise<void>;
}

interface Visit<App extends AppPage = AppPage> {
  app: App;
  /** What the app did wrong without anybody's noticing. */
  faults(): string[];
  /** What the screen shows, for whoever looks into a failure. */
  describe(test: string): Promise<string>;
  end(): Promise<void>;
}
