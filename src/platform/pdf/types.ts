import type { StyleProp, ViewStyle } from 'react-native';

export type PdfViewProps = {
  /** A file of the phone, as pickers and `@/platform/files` name it, or a page of the web; nothing else. */
  uri: string;
  /** The first page is there. */
  onLoad?: () => void;
  onError: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
};
