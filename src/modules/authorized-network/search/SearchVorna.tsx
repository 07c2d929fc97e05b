/*
 * Draws the title, the name field and the filter button, and optionally a button to the
 * favourites. Typing goes through useNameField: over a map the search key opens the results
 * screen, and on that screen it searches in place. The props that both interfaces' bars share are
 * declared here. Mounting the bar also logs a review suggestion and calls rateApp, whichever
 * screen it is on.
 */
import Heart from 'lucide-react-native/icons/heart';
import SearchIcon from 'lucide-react-native/icons/search';
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Chip } from '@/components/Chip';
import { DebounceSearchInput } from '@/components/DebounceSearchInputVorna';
import { ScreenHeader } from '@/components/Header';
import { rateApp } from '@/flows/review-prompt';
import { deviceInfo } from '@/platform/device-info';
import type { FilterChoice } from '@/records/establishment';
import type { NetworkSearchParams } from '@/routes/authorized-network';
import { logEvent } from '@/services/analytics';
import { useNavigation } from '@/services/navigation';
import { version } from '@/settings';
import { theme } from '@/theme';
import { logNetworkView } from '../analytics';
import { useNameField } from './useNameField';

const { palette, space } = theme.v2;

export interface SearchBarProps {
  /**
   * Called with true only, as the bar opens the filters but leaves closing them to the filter
   * page.
   */
  showFilter: (isOpen: boolean) => void;
  /**
   * Gets the name after a pause in typing, and from the search key when there is no results screen
   * to open or the name is empty.
   */
  searchTerm: (name: string) => void;
  /** The filters that are applied now. */
  filter?: Partial<FilterChoice>;
  /** Whether the bar is above a list of results instead of a map. */
  onPage?: boolean;
  /** The place around which a search by name looks. */
  coordinates?: NetworkSearchParams['coordinates'];
}

/**
 * Kept out of SearchBarProps because the old interface's bar has no such button.
 */
interface SearchVornaProps extends SearchBarProps {
  /** Shows the button that opens the favourites. */
  showRightButton?: boolean;
}

/** The new interface's search bar: title, a field for the name, and the button that opens the filters. */
export const SearchVorna = ({
  showFilter,
  searchTerm,
  filter,
  onPage = false,
  coordinates,
  showRightButton = true,
}: SearchVornaProps) => {
  const { navigate } = useNavigation();
  useReviewSuggestion();
  // The hook picks the target by whether openResults exists, so it must stay undefined on the
  // results screen. Otherwise the search key there would navigate again instead of changing the
  // current search.
  const field = useNameField({
    searchTerm,
    openResults: onPage
      ? undefined
      : (name) => {
          // Runs only for the search key with a name that is not empty, over a map. Searches after
          // a pause in typing go to searchTerm and are not logged here.
          logEvent('clique_buscar_rede', { tipo_busca: 'nome_estabelecimento' });
          logNetworkView();
          // useNameSearch reads these three parameters by name, so a renamed key would be lost
          // there. Spreading `filter` turns an undefined filter into an empty object.
          navigate('authorized-network/search-vorna', {
            useFilter: { ...filter },
            name,
            coordinates,
          });
        },
  });

  // Both icon buttons widen their touch area with hitSlop: a 24-point icon with 12 points on each
  // side can be hit over 48 points.
  return (
    <View>
      <ScreenHeader
        title="Buscar redes"
        titleAccessibilityHint="Tela de Buscar redes"
        showBorderBottom={false}
        rightContent={
          showRightButton && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Redes favoritas"
              accessibilityHint="Irá para a tela de redes favoritas"
              hitSlop={12}
              onPress={() => navigate('authorized-network/favorites-vorna')}
              style={({ pressed }) => pressed && styles.pressed}
            >
              <Heart size={24} color={palette.neutral[900]} />
            </Pressable>
          )
        }
      />
      <View style={styles.search}>
        <DebounceSearchInput
          {...field}
          label=""
          placeholder="Buscar"
          icon={<SearchIcon size={20} color={palette.neutral[700]} />}
          showClearButton
          style={styles.field}
        />
        <View style={styles.filters}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="abrir opções de filtro"
            hitSlop={12}
            onPress={() => showFilter(true)}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <SlidersHorizontal size={24} color={palette.neutral[900]} />
          </Pressable>
          <Chip isDark label="Farmácia" accessibilityLabel="filtrar por farmácias" />
        </View>
      </View>
    </View>
  );
};

/** People who look for a pharmacy find the app useful, so they are asked to rate it. */
function useReviewSuggestion() {
  // The empty dependency list ties this to mounting, so typing, new filters and other re-renders
  // do not ask again. Leaving the screen and mounting a new bar does.
  useEffect(() => {
    logEvent('store_review_suggestion_view', {
      page_context: 'buscar farmácia',
      eligible: true,
      app_version: version,
      platform: deviceInfo.platform,
    });
    // Not awaited, since nothing in the bar depends on the answer.
    void rateApp();
  }, []);
}

const styles = StyleSheet.create({
  search: { gap: space.sm, paddingHorizontal: space.lg, paddingBottom: space.sm },
  field: { height: 50 },
  filters: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  pressed: { opacity: 0.72 },
});
