import Camera from 'lucide-react-native/icons/camera';
import FileText from 'lucide-react-native/icons/file-text';
import Image from 'lucide-react-native/icons/image';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { useAccessibilityFocus } from '@/components/Header';
import type { OriginSheetProps } from '@/components/ImagePicker';
import { ListRow } from '@/components/ListRow';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

/** The sheet that asks where the document comes from. */
export function ImageOriginSelect({ show, onClose, onSelected }: OriginSheetProps) {
  const [title, focusTitle] = useAccessibilityFocus();
  useEffect(() => {
    if (show) focusTitle();
  }, [show, focusTitle]);

  return (
    <BottomSheet
      show={show}
      showCloseHeader
      customBorderTopRadius={theme.v2.border.radius.xxl}
      onClose={onClose}
    >
      <View style={styles.content}>
        <VornaText ref={title} kind="section" centred>
          Como você quer enviar?
        </VornaText>
        <View>
          {origins.map(({ origin, Icon, text, label }, position) => (
            <ListRow
              key={origin}
              title={text}
              accessibilityLabel={label}
              icon={<Icon size={24} color={theme.v2.palette.primaryVorna.key} />}
              hasDivider={position < origins.length - 1}
              onPress={() => onSelected(origin)}
            />
          ))}
        </View>
      </View>
    </BottomSheet>
  );
}

const origins = [
  { origin: 'camera', Icon: Camera, text: 'Usar a câmera', label: 'Usar a câmera' },
  { origin: 'gallery', Icon: Image, text: 'Imagem da galeria', label: 'Imagem da Galeria' },
  { origin: 'pdf', Icon: FileText, text: 'Arquivo PDF', label: 'Arquivo PDF' },
] as const satisfies readonly object[];

const styles = StyleSheet.create({
  content: { gap: theme.v2.space.md, paddingHorizontal: theme.v2.space.lg },
});
