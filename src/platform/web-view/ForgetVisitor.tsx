import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { originOf } from './address';

/** Origins whose pages have nothing left of an earlier visitor. */
const forgotten = new Set<string>();

export const isForgotten = (page: string) => forgotten.has(originOf(page));

/** Somebody else may use the app from now on. */
export const forgetVisitor = () => forgotten.clear();

interface ForgetVisitorProps {
  page: string;
  style?: StyleProp<ViewStyle>;
  onDone: () => void;
}

/**
 * Android keeps cookies and storage for all pages of the app together. Before the first personal page of
 * a session is shown, its cookies go (all of them, as there is no way to choose), and what it has stored.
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
