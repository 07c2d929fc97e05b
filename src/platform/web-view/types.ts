import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewProps = {
  /** A web address (http or https), or a page as HTML text. */
  source: { uri: string } | { html: string };
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  /** Refuses every address but that of `source`. */
  stayOnPage?: boolean;
  /** Allows only pages with the origin of `source`, and messages from them. */
  stayOnOrigin?: boolean;
  /** Shows the page without stored cookies and cache, and stores none. */
  isPrivate?: boolean;
  /**
   * The page keeps cookies and storage for the signed-in person. They are deleted before another person
   * sees the page: `forgetVisitor` says when that may happen.
   */
  isPersonal?: boolean;
  /** The user-agent text that phones send to the page. Browsers always send their own. */
  userAgent?: string;
  /** Only pages of this origin ("https://face.example") may use the camera. */
  cameraOrigin?: string;
  /** Runs in the page each time it has loaded. */
  scriptAfterLoad?: string;
  /** Lets the page send texts by `window.ReactNativeWebView.postMessage(text)`. */
  onMessage?: (text: string) => void;
  onLoadEnd?: () => void;
  onError?: () => void;
};
