import type { Phone } from '../Phone';
import { type Natives, quiet } from '.';

const width = 390;
const height = 844;

/** The modules that React Native itself needs. */
export function reactNativeModules(phone: Phone): Natives {
  const isIphone = phone.platform === 'ios';
  const { clock } = phone;
  const size = { width, height, scale: 3, fontScale: 1 };
  const pixels = { ...size, width: width * 3, height: height * 3, densityDpi: 480 };
  const isReadAloud = (tell: (answer: boolean) => void) => tell(phone.device.state.screenReader);
  const no = (tell: (answer: boolean) => void) => tell(false);
  return {
    turbo: {
      PlatformConstants: {
        getConstants: () => ({
          isTesting: false,
          reactNativeVersion: { major: 0, minor: 86, patch: 3, prerelease: null },
          ...(isIphone
            ? {
                osVersion: '18.0',
                systemName: 'iOS',
                interfaceIdiom: 'phone',
                forceTouchAvailable: false,
              }
            : { Version: 34, Release: '14', Model: 'Pixel 8', Brand: 'google', uiMode: 'normal' }),
        }),
      },
      DeviceInfo: {
        getConstants: () => ({
          Dimensions: isIphone
            ? { window: size, screen: size }
            : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
          isEdgeToEdge: true,
        }),
        ...quiet('addListener removeListeners'),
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
        getHeight: (tell: (bar: { height: number }) => void) => tell({ height: 47 }),
        ...quiet(
          'addListener removeListeners setColor setHidden setNetworkActivityIndicatorVisible setStyle setTranslucent',
        ),
      },
      Appearance: {
        getColorScheme: () => 'light',
        ...quiet('addListener removeListeners setColorScheme'),
      },
      AppState: {
        getConstants: () => ({ initialAppState: phone.state }),
        getCurrentAppState: (tell: (now: { app_state: string }) => void) =>
          tell({ app_state: phone.state }),
        ...quiet('addListener removeListeners'),
      },
      KeyboardObserver: quiet('addListener removeListeners'),
      ExceptionsManager: {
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
        requestIdleCallback: (call: (deadline: object) => void) =>
          clock.start(() => call({ didTimeout: false, timeRemaining: () => 20 }), 5),
        cancelIdleCallback: (id: number) => clock.stop(id),
      },
      NativeReactNativeFeatureFlagsCxx: {},
      NativeDOMCxx: {
        linkRootNode: (root: number) => ({ root }),
        setNativeProps: () => undefined,
        isConnected: () => true,
        getParentNode: () => null,
        getChildNodes: () => [],
        getBoundingClientRect: () => [0, 0, width, 50],
        measure: (_: unknown, tell: (...frame: number[]) => void) =>
          clock.start(() => tell(0, 0, width, 50, 0, 0), 0),
        measureInWindow: (_: unknown, tell: (...frame: number[]) => void) =>
          clock.start(() => tell(0, 0, width, 50), 0),
        measureLayout: (
          _: unknown,
          _within: unknown,
          _fail: unknown,
          tell: (...frame: number[]) => void,
        ) => clock.start(() => tell(0, 0, width, 50), 0),
      },
      AccessibilityInfo: {
        isAccessibilityServiceEnabled: no,
        isGrayscaleEnabled: no,
        isHighTextContrastEnabled: no,
        isInvertColorsEnabled: no,
        isReduceMotionEnabled: no,
        isTouchExplorationEnabled: isReadAloud,
        getRecommendedTimeoutMillis: (time: number, tell: (time: number) => void) => tell(time),
        ...quiet('addListener announceForAccessibility removeListeners setAccessibilityFocus'),
      },
      AccessibilityManager: {
        getCurrentBoldTextState: no,
        getCurrentDarkerSystemColorsState: no,
        getCurrentGrayscaleState: no,
        getCurrentInvertColorsState: no,
        getCurrentPrefersCrossFadeTransitionsState: no,
        getCurrentReduceMotionState: no,
        getCurrentReduceTransparencyState: no,
        getCurrentVoiceOverState: isReadAloud,
        announceForAccessibilityWithOptions: (text: string) =>
          phone.app?.screenReader.announce(text),
        ...quiet('addListener announceForAccessibility removeListeners setAccessibilityFocus'),
      },
      ImageLoader: quiet('abortRequest getSize prefetchImage'),
      RNGestureHandlerModule: {
        install: () => true,
        ...quiet(
          'attachGestureHandler createGestureHandler dropGestureHandler flushOperations setGestureHandlerConfig updateGestureHandler',
        ),
      },
      RNCSafeAreaContext: {
        getConstants: () => ({
          initialWindowMetrics: {
            insets: { top: 47, right: 0, bottom: 34, left: 0 },
            frame: { x: 0, y: 0, width, height },
          },
        }),
      },
      RNCWebViewModule: quiet('shouldStartLoadWithLockIdentifier'),
      RNMapsAirModule: {},
      // Only builds for development use these modules.
      DevSettings: quiet('addListener addMenuItem onFastRefresh reload removeListeners'),
      DevLoadingView: quiet('hide showMessage'),
      HeadlessJsTaskSupport: quiet('notifyTaskFinished notifyTaskRetry'),
      ...(isIphone && { SettingsManager: { getConstants: () => ({ settings: {} }) } }),
    },
  };
}
