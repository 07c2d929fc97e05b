import FileText from 'lucide-react-native/icons/file-text';
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { addressOf, isPdf } from '@/components/ShowPicture';
import { useFileSource } from '@/platform/files';
import { theme } from '@/theme';

const { palette, border } = theme.v2;

type PrescriptionPictureProps = { file?: string | null; size: number };

/** A prescription in small. An icon stands for a PDF, and for what can't be shown. */
export function PrescriptionPicture({ file, size }: PrescriptionPictureProps) {
  const [hasFailed, setHasFailed] = useState(false);
  const address = addressOf(file);
  const isPicture = address !== undefined && !isPdf(address) && !hasFailed;
  const uri = useFileSource(isPicture ? address : undefined);

  if (!isPicture) return <FileText size={90} color={palette.primaryVorna.key} strokeWidth={1} />;
  return (
    <Image
      source={{ uri }}
      // Android would hold every photo of a long list in its full size.
      resizeMethod="resize"
      accessibilityLabel="imagem capturada"
      onError={() => setHasFailed(true)}
      style={[styles.picture, { width: size, height: size }]}
    />
  );
}

const styles = StyleSheet.create({
  picture: {
    borderWidth: border.width.hairline,
    // White paper would not stand out from the page.
    borderColor: palette.neutral[200],
    borderRadius: border.radius.sm,
    backgroundColor: palette.primaryVorna[50],
  },
});
