import FileText from 'lucide-react-native/icons/file-text';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { addressOf, isPdf } from '@/components/ShowPicture';
import { useFileSource } from '@/platform/files';
import { theme } from '@/theme';

interface DocumentPictureProps {
  /** On this device, in whatever form its picker gave it, or on the web. */
  uri: string | null | undefined;
  iconSize?: number;
  iconColor?: string;
}

/** A document over the whole of its parent. An icon stands for a PDF, and for what can't be shown. */
export const DocumentPicture = ({
  uri,
  iconSize = 48,
  iconColor = theme.palette.primary.main,
}: DocumentPictureProps) => {
  const [failed, setFailed] = useState<string>();
  const address = addressOf(uri);
  const isPicture = address !== undefined && !isPdf(address) && failed !== address;
  const source = useFileSource(isPicture ? address : undefined);

  return (
    <View style={styles.frame}>
      {isPicture ? (
        source && (
          <Image
            source={{ uri: source }}
            resizeMode="contain"
            // Android would hold every photo of a list in its full size.
            resizeMethod="resize"
            onError={() => setFailed(address)}
            style={styles.picture}
          />
        )
      ) : (
        <FileText size={iconSize} color={iconColor} strokeWidth={1} style={styles.icon} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
  icon: { maxWidth: '100%', maxHeight: '100%' },
});
