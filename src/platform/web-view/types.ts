import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewProps = {
  /** A web address (http or https), or a page as HTML text. */
  source: { uri: string } | { html: string };
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
  /** Refuses every address but that of `source`. */
  stayOnPage?: boolean;
  /** The page may go on within the origin of `source`; nothing else is opened or listened to. */
  stayOnOrigin?: boolean;
  /** The page finds no cache and no cookies, and leaves none to the next one. */
  isPrivate?: boolean;
  /**
   * The page may know the signed-in person again by its cookies and storage, but never the one before:
   * `forgetVisitor` tells that somebody else may come.
   */
  isPersonal?: boolean;
  /** The whole text by which a phone introduces itself to the page; browsers keep their own. */
  userAgent?: string;
  /** The page of this origin ("https://face.example"), and no other, may use the camera. */
  cameraOrigin?: string;
  /** Runs in the page each time it has loaded. */
  scriptAfterLoad?: string;
  /** Lets the page send texts by `window.ReactNativeWebView.postMessage(text)`. */
  onMessage?: (text: string) => void;
  onLoadEnd?: () => void;
  onError?: () => void;
};
