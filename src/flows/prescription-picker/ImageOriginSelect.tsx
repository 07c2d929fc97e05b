import Camera from 'lucide-react-native/icons/camera';
import FileText from 'lucide-react-native/icons/file-text';
import Image from 'lucide-react-native/icons/image';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { useAccessibilityFocus } from '@/components/Header';
import { ListRow } from '@/components/ListRow';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

export type PictureOrigin = 'camera' | 'gallery' | 'pdf';

type ImageOriginSelectProps = {
  show: boolean;
  /** The sheet was dismissed before anything was chosen. */
  onClose: () => void;
  onSelected: (origin: PictureOrigin) => void;
};

/** The sheet that asks where the document comes from. */
export function ImageOriginSelect({ show, onClose, onSelected }: ImageOriginSelectProps) {
  const hasChosen = useRef(false);
  const [title, focusTitle] = useAccessibilityFocus();
  useEffect(() => {
    if (show) focusTitle();
  }, [show, focusTitle]);

  return (
    <BottomSheet
      show={show}
      showCloseHeader
      customBorderTopRadius={theme.v2.border.radius.xxl}
      onClose={() => {
        if (!hasChosen.current) onClose();
      }}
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
              onPress={() => {
                // A second tap while the system opens would bring a second answer.
                if (hasChosen.current) return;
                hasChosen.current = true;
                onSelected(origin);
              }}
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
