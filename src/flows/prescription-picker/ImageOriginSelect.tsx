/*
 * Shows a bottom sheet with a title and one button for each entry of origins. A press passes the
 * entry's origin to onSelected and does nothing else, so closing the sheet and opening the camera,
 * gallery or file picker is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { Button } from '@/components/Button';
import { useAccessibilityFocus } from '@/components/Header';
import type { OriginSheetProps } from '@/components/ImagePicker';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

/** The sheet that asks where the document comes from. */
export function ImageOriginSelect({ show, onClose, onSelected }: OriginSheetProps) {
  // The title takes the ref and the sheet gets the function, so the sheet decides when
  // accessibility focus moves to the title.
  const [title, focusTitle] = useAccessibilityFocus();
  return (
    <BottomSheet
      focus={focusTitle}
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
          {origins.map(({ origin, text, label }) => (
            <Button
              key={origin}
              variant="terciary"
              fullWidth
              label={text}
              accessibilityLabel={label}
              onPress={() => onSelected(origin)}
            />
          ))}
        </View>
      </View>
    </BottomSheet>
  );
}

/**
 * The order here is the order of the buttons. The literal types from as const let onSelected
 * accept origin. The tests find the buttons by label, not by text.
 */
const origins = [
  { origin: 'camera', text: 'Usar a câmera', label: 'Usar a câmera' },
  { origin: 'gallery', text: 'Imagem da galeria', label: 'Imagem da Galeria' },
  { origin: 'pdf', text: 'Arquivo PDF', label: 'Arquivo PDF' },
] as const satisfies readonly object[];

const styles = StyleSheet.create({
  content: { gap: theme.v2.space.md, paddingHorizontal: theme.v2.space.lg },
});
