/** The system's own splash, shown until the app hides it. */
export type SplashScreen = {
  keep(): void;
  hide(): void;
};
