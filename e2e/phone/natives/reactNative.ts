/*
 * Answers the calls that React Native's JavaScript makes to native modules, with values taken from
 * the simulated phone. The platform decides once which constants and dimensions apply, while the
 * app's state and the device's screen reader are looked up at each call. Idle callbacks and
 * measurements are answered through the phone's clock, but the accessibility questions are
 * answered within the call itself. Reported exceptions end in the phone's complaints.
 */
import type { Phone } from '../Phone';
import { type Natives, quiet } from '.';

const width = 390;
const height = 844;

/** The modules that React Native itself needs. */
export function reactNativeModules(phone: Phone): Natives {
  const isIphone = phone.platform === 'ios';
  const { clock } = phone;
  const size = { width, height, scale: 3, fontScale: 1 };
  // Android gets its dimensions in physical pixels, so 390 by 844 becomes 1170 by 2532. An iPhone
  // gets the unmultiplied size.
  const pixels = { ...size, width: width * 3, height: height * 3 };
  // Reads the state when asked, so a screen reader that is switched on later shows in the next
  // answer.
  const isReadAloud = (tell: (answer: boolean) => void) => tell(phone.device.state.screenReader);
  const no = (tell: (answer: boolean) => void) => tell(false);
  return {
    turbo: {
      PlatformConstants: {
        getConstants: () => ({
          isTesting: false,
          reactNativeVersion: { major: 0, minor: 86 },
          ...(isIphone
            ? { osVersion: '18.0', interfaceIdiom: 'phone' }
            : { Version: 34, uiMode: 'normal' }),
        }),
      },
      DeviceInfo: {
        getConstants: () => ({
          Dimensions: isIphone
            ? { window: size, screen: size }
            : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
        }),
      },
      SourceCode: { getConstants: () => ({ scriptURL: phone.build.address }) },
      I18nManager: {
        getConstants: () => ({
          isRTL: false,
          doLeftAndRightSwapInRTL: true,
          localeIdentifier: 'pt_BR',
        }),
      },
      StatusBarManager: {
        getConstants: () => ({ HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 }),
        ...quiet('setColor setHidden setNetworkActivityIndicatorVisible setStyle setTranslucent'),
      },
      AppState: {
        // Evaluated when the constants are fetched, not when the modules are built.
        getConstants: () => ({ initialAppState: phone.state }),
        getCurrentAppState: (tell: (now: { app_state: string }) => void) =>
          tell({ app_state: phone.state }),
        ...quiet('addListener removeListeners'),
      },
      KeyboardObserver: quiet('addListener removeListeners'),
      ExceptionsManager: {
        // Turns the error into one text like a stack trace: "Boom" with the frames a and b gives
        // "Boom", "    at a" and "    at b" on three lines.
        reportException: ({
          message,
          stack,
        }: {
          message: string;
          stack: { methodName: string }[];
        }) =>
          phone.complain(
            `${message}\n${stack.map(({ methodName }) => `    at ${methodName}`).join('\n')}`,
          ),
        reportFatalException: phone.complain,
        reportSoftException: phone.complain,
        ...quiet('dismissRedbox updateExceptionMessage'),
      },
      NativeMicrotasksCxx: { queueMicrotask },
      NativeIdleCallbacksCxx: {
        // The id that the clock gives back is the handle that cancelIdleCallback stops.
        requestIdleCallback: (call: (deadline: object) => void) =>
          clock.start(() => call({ didTimeout: false, timeRemaining: () => 20 }), 5),
        cancelIdleCallback: (id: number) => clock.stop(id),
      },
      NativeReactNativeFeatureFlagsCxx: {},
      NativeDOMCxx: {
        linkRootNode: (root: number) => ({ root }),
        setNativeProps: () => undefined,
        // Each view gets the same frame of 390 by 50 at the origin. The last two zeros are its
        // position on the page, which measureInWindow leaves out.
        measure: (_: unknown, tell: (...frame: number[]) => void) =>
          clock.start(() => tell(0, 0, width, 50, 0, 0), 0),
        measureInWindow: (_: unknown, tell: (...frame: number[]) => void) =>
          clock.start(() => tell(0, 0, width, 50), 0),
      },
      AccessibilityInfo: {
        isReduceMotionEnabled: no,
        isTouchExplorationEnabled: isReadAloud,
      },
      AccessibilityManager: {
        getCurrentReduceMotionState: no,
        getCurrentVoiceOverState: isReadAloud,
        // An announcement is dropped while the phone has no app.
        announceForAccessibilityWithOptions: (text: string) =>
          phone.app?.screenReader.announce(text),
      },
      ImageLoader: {},
      RNGestureHandlerModule: {
        install: () => true,
      },
      RNCSafeAreaContext: {
        getConstants: () => ({
          initialWindowMetrics: {
            insets: { top: 47, right: 0, bottom: 34, left: 0 },
            frame: { x: 0, y: 0, width, height },
          },
        }),
      },
      RNCWebViewModule: {},
      RNMapsAirModule: {},
      // Only builds for development use these modules.
      DevSettings: {},
      DevLoadingView: {},
      HeadlessJsTaskSupport: quiet('notifyTaskFinished'),
    },
  };
}
