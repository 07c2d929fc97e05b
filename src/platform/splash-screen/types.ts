/** The system's splash, which is visible until the app hides it. */
export type SplashScreen = {
  keep(): void;
  hide(): void;
};
