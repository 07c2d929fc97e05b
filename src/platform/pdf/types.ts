import type { StyleProp, ViewStyle } from 'react-native';

export type PdfViewProps = {
  /** The address of a file on the phone or on the web. Other addresses are refused. */
  uri: string;
  /** Called when the first page is visible. */
  onLoad?: () => void;
  onError: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
};
