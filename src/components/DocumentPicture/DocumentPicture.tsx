import FileText from 'lucide-react-native/icons/file-text';
import { useState } from 'react';
import { Image, type ImageProps, StyleSheet, View } from 'react-native';
import { addressOf, isPdf } from '@/components/ShowPicture';
import { useFileSource } from '@/platform/files';
import { theme } from '@/theme';

interface DocumentPictureProps extends Pick<ImageProps, 'accessibilityLabel'> {
  /** The address that a picker or the camera gave, or a web address. */
  uri: string | null | undefined;
  /** The size of a framed square that the picture fills. Without it the whole picture fills the parent. */
  edge?: number;
  iconSize?: number;
  iconColor?: string;
}

/** A small picture of a document. PDF files and files that can't be shown have an icon. */
export const DocumentPicture = ({
  uri,
  edge,
  iconSize = 48,
  iconColor = theme.palette.primary.main,
  accessibilityLabel,
}: DocumentPictureProps) => {
  const [failed, setFailed] = useState<string>();
  const address = addressOf(uri);
  const isPicture = address !== undefined && !isPdf(address) && failed !== address;
  const source = useFileSource(isPicture ? address : undefined);

  if (!isPicture) {
    return (
      <View style={!edge && styles.whole}>
        <FileText size={iconSize} color={iconColor} strokeWidth={1} style={styles.icon} />
      </View>
    );
  }
  return (
    <Image
      source={{ uri: source }}
      resizeMode={edge ? 'cover' : 'contain'}
      // Otherwise Android keeps every photo of a list in its full size in memory.
      resizeMethod="resize"
      accessibilityLabel={accessibilityLabel}
      onError={() => setFailed(address)}
      style={edge ? [styles.framed, { width: edge, height: edge }] : styles.whole}
    />
  );
};

const { palette, border } = theme.v2;

const styles = StyleSheet.create({
  whole: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  framed: {
    borderWidth: border.width.hairline,
    // Separates white paper from the white page.
    borderColor: palette.neutral[200],
    borderRadius: border.radius.sm,
    backgroundColor: palette.primaryVorna[50],
  },
  icon: { maxWidth: '100%', maxHeight: '100%' },
});
