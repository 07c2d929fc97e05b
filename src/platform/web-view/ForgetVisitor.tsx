import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { originOf } from './address';

/** Origins whose cookies and storage were already deleted for the signed-in person. */
const forgotten = new Set<string>();

export const isForgotten = (page: string) => forgotten.has(originOf(page));

/** Call this when another person may use the app: personal pages then start without stored data. */
export const forgetVisitor = () => forgotten.clear();

interface ForgetVisitorProps {
  page: string;
  style?: StyleProp<ViewStyle>;
  onDone: () => void;
}

/**
 * Deletes what an earlier visitor left, before the first personal page of a session is shown: the
 * storage of its origin, and the cookies of all pages, because Android can't delete those of one.
 */
export const ForgetVisitor = ({ page, style, onDone }: ForgetVisitorProps) => (
  <WebView
    source={{ html: '<script>localStorage.clear()</script>', baseUrl: originOf(page) }}
    style={style}
    incognito={forgotten.size === 0}
    onLoadEnd={() => {
      forgotten.add(originOf(page));
      onDone();
    }}
  />
);
