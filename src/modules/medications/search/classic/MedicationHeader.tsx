/*
 * Draws the search field with its back arrow, the bar code button and the link to the favourites.
 * Typed text passes through `useSearchField` before it reaches `searchTerm`. Clearing, going back
 * and opening the favourites first report an event and then act, while the bar code button
 * navigates directly. The header keeps no search state: the parent owns it and is told through the
 * callbacks.
 */
import Heart from 'lucide-react-native/icons/heart';
import ScanBarcode from 'lucide-react-native/icons/scan-barcode';
import type { Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/BackButton';
import { DebounceSearchInput, type Typing } from '@/components/DebounceSearchInput';
import { TheText } from '@/components/TheText';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { onTouchableOpacityPress } from '../../events';
import { useSearchField } from '../useSearchField';

interface MedicationHeaderProps {
  /** Called with the typed text when typing pauses. */
  searchTerm: (text: string) => void;
  /**
   * Called after the clear event is reported. The parent must reset its own search state here.
   */
  onClean: () => void;
  /**
   * Handed on to the input, so that the parent can reach its `Typing` handle.
   */
  typing?: Ref<Typing>;
  /**
   * Leaving is the parent's decision. `MedicationsSearch` passes the function it gets from
   * `useLeaveSearch`, so the header must not navigate back by itself.
   */
  onBack: () => void;
}

const component = 'MedicationHeader';

/** The search field, with buttons to go back, to read a bar code and to open the favourites. */
export const MedicationHeader = ({
  searchTerm,
  onClean,
  typing,
  onBack,
}: MedicationHeaderProps) => {
  const { navigate } = useNavigation();
  // Both handlers wrap `searchTerm`. Passing `searchTerm` straight to the input would skip what
  // the hook adds.
  const { onChange, onEnter } = useSearchField(searchTerm);

  const clean = () => {
    onTouchableOpacityPress({ component, message: 'Usuário clicou em x para limpar a busca.' });
    onClean();
  };
  const goBack = () => {
    // Reported under 'MedicationSearch', not under the shared `component` constant, so a change to
    // that constant doesn't touch this event.
    onTouchableOpacityPress({
      component: 'MedicationSearch',
      action: 'click',
      message: 'Usuário clicou em voltar na seta do header de medicamento.',
    });
    onBack();
  };
  const openFavorites = () => {
    onTouchableOpacityPress({ component, message: 'Usuário clicou em Medicamentos favoritos.' });
    // This route is written out here and is not part of `MEDICATIONS_SCREEN`, so a rename has to
    // be made here too. The same holds for the bar code route below.
    navigate('medications/favorite-medication');
  };

  // The favourites link has an icon of 20 with 8 of padding above and below, and `hitSlop` adds 8
  // more on each side: at least 20 + 16 + 16 = 52 in height to press. The extra 8 fits into the
  // header's gap of 8 above and padding of 12 below.
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <View style={styles.field}>
          <DebounceSearchInput
            placeholder="Buscar medicamento"
            placeholderFontColor={theme.palette.grey.dark}
            accessibilityHint="Irá buscar o medicamento descrito neste campo"
            icon={<BackButton leftMargin={false} htmlColor={color} onPress={goBack} />}
            showClearButton
            style={styles.input}
            onChange={onChange}
            onEnter={onEnter}
            onClean={clean}
            typing={typing}
          />
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Abrir Leitor de Código de barras"
          accessibilityHint="Irá abrir a câmera do dispositivo para realizar a leitura"
          onPress={() => navigate('medications/barCodeSearch')}
          style={({ pressed }) => [styles.scan, pressed && styles.pressed]}
        >
          <ScanBarcode size={28} color={color} />
        </Pressable>
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Medicamentos Favoritos"
        accessibilityHint="Irá para a tela de medicamentos favoritos"
        hitSlop={8}
        onPress={openFavorites}
        style={({ pressed }) => [styles.favorites, pressed && styles.pressed]}
      >
        <Heart size={20} color={color} />
        <TheText variant="body2" weight="medium" color="primary">
          {' Medicamentos favoritos '}
        </TheText>
      </Pressable>
    </View>
  );
};

const color = theme.palette.primary.main;

/**
 * The right padding is smaller than the left because the scan button brings its own space: its
 * icon of 28 sits centred in 48, leaving 10 at each side, so the icon ends 8 + 10 = 18 from the
 * edge. `overflow: 'hidden'` clips the input to the field's round corners.
 */
const styles = StyleSheet.create({
  header: {
    gap: 8,
    paddingVertical: 12,
    paddingLeft: 16,
    paddingRight: 8,
    borderBottomWidth: 0.5,
    borderBottomColor: theme.palette.grey.lightGrey,
    backgroundColor: theme.palette.common.white,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  field: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: theme.palette.grey.soft,
  },
  input: { height: 48, backgroundColor: 'transparent' },
  scan: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  favorites: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    paddingVertical: 8,
  },
});
