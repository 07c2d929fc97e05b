/*
 * Draws a row with the name field and the filter button, for use over a map or above a list of
 * results. What the user types goes through useNameField, which decides between searching on the
 * current screen and opening the results screen. The bar holds no filter state: it passes the
 * applied filters along and asks its parent to open the form.
 */
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/BackButton';
import { ButtonIcon } from '@/components/ButtonIcon';
import { DebounceSearchInput } from '@/components/DebounceSearchInput';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import type { SearchBarProps } from './SearchVorna';
import { useNameField } from './useNameField';

/** The old interface's search bar: a field for the name, and the button that opens the filters. */
export const Search = ({
  showFilter,
  searchTerm,
  filter,
  onPage = false,
  coordinates,
}: SearchBarProps) => {
  const { goBack, navigate } = useNavigation();
  // Over a map, the search key with the name "Central" opens the results screen, whereas a pause
  // in typing or an empty name calls searchTerm here. On the results screen openResults is
  // undefined, so everything goes to searchTerm. The coordinates must go along, because
  // useNameSearch sends no request without them.
  const field = useNameField({
    searchTerm,
    openResults: onPage
      ? undefined
      : (name) =>
          navigate('authorized-network/search', { useFilter: { ...filter }, name, coordinates }),
  });
  return (
    <View style={styles.row}>
      <View style={[styles.field, !onPage && styles.onMap]}>
        <DebounceSearchInput
          {...field}
          placeholder="Nome da farmácia"
          icon={<BackButton leftMargin={false} onPress={goBack} />}
          showClearButton
          style={[styles.input, onPage && styles.onPage]}
        />
      </View>
      <ButtonIcon
        color="primary"
        accessibilityLabel="Filtrar"
        icon={<SlidersHorizontal size={16} color="white" />}
        onPress={() => showFilter(true)}
      />
    </View>
  );
};

/**
 * Later entries in a style array win, so `onPage` turns the white of `input` grey. Over a map the
 * field stays white and gets a shadow to stand out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, width: '100%' },
  field: { flex: 1 },
  input: { height: 46, borderRadius: 4, backgroundColor: theme.palette.common.white },
  onMap: { borderRadius: 4, boxShadow: '0 1px 6px rgba(0, 0, 0, 0.16)' },
  onPage: { backgroundColor: theme.palette.grey.soft },
});
