/*
 * Lays out the text field above a button that opens the bar code screen. Typed text passes through
 * `useSearchField`, which cleans it and holds back typing pauses while the phone is offline,
 * before it reaches `searchTerm`. The button only navigates and reports nothing to the parent.
 */
import ScanBarcode from 'lucide-react-native/icons/scan-barcode';
import Search from 'lucide-react-native/icons/search';
import type { Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Typing } from '@/components/DebounceSearchInput';
import { DebounceSearchInput } from '@/components/DebounceSearchInputVorna';
import { VornaText } from '@/components/VornaText';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { useSearchField } from '../useSearchField';

/**
 * The parent owns the view and the search; this component only reports. `searchTerm` is also
 * called for the keyboard's search key, and in both cases it gets the text after
 * `clearWhiteSpaces`, so its length can be less than what was typed.
 */
interface MedicationSearchVornaProps {
  /** Called with the typed text when typing pauses. */
  searchTerm: (text: string) => void;
  /**
   * Goes to the field directly, without the online check that typing has, so clearing also works
   * offline.
   */
  onClean: () => void;
  /**
   * Lets the parent cancel text that still waits for its pause, for example when a name is chosen
   * before the pause ends.
   */
  typing?: Ref<Typing>;
}

/** The search field, with a button to read a bar code. */
export const MedicationSearchVorna = ({
  searchTerm,
  onClean,
  typing,
}: MedicationSearchVornaProps) => {
  const { navigate } = useNavigation();
  // Both functions end in `searchTerm`, but offline `onChange` shows the connection error instead
  // of calling it.
  const { onChange, onEnter } = useSearchField(searchTerm);
  return (
    <View style={styles.column}>
      <DebounceSearchInput
        placeholder="Buscar medicamento"
        placeholderTextColor={palette.neutral[600]}
        accessibilityHint="Irá buscar medicamentos com o nome escolhido"
        icon={<Search size={24} color={palette.neutral[600]} />}
        showClearButton
        style={styles.field}
        onChange={onChange}
        onEnter={onEnter}
        onClean={onClean}
        typing={typing}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Abrir Leitor de Código de barras"
        accessibilityHint="Irá abrir a câmera do dispositivo para realizar a leitura"
        onPress={() => navigate('medications/bar-code-search-vorna')}
        style={({ pressed }) => [styles.scan, pressed && styles.pressed]}
      >
        <ScanBarcode size={24} color={palette.primaryVorna.key} />
        <VornaText
          kind="action"
          tone="link"
          accessibilityLabel="Ler código de barras"
          style={styles.scanText}
        >
          Ler código de barras
        </VornaText>
      </Pressable>
    </View>
  );
};

/**
 * Must stand before `styles`, which reads these values while the module loads. The component reads
 * `palette` only when it renders.
 */
const { palette, border, space } = theme.v2;

const styles = StyleSheet.create({
  column: { gap: space.sm, paddingVertical: space.md, paddingHorizontal: space.lg },
  field: { height: 52 },
  scan: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    minHeight: 48,
    paddingHorizontal: space.md,
    borderRadius: border.radius.xs,
    backgroundColor: palette.primaryVorna[50],
  },
  scanText: { flexShrink: 1 },
  pressed: { opacity: 0.72 },
});
