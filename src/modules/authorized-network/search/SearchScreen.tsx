/*
 * Shows the pharmacies found for a name, with the search bar on top and the filter modal over the
 * page. useNameSearch owns the search: the bar changes its name, the modal its filter, and pulling
 * the list or pressing retry repeats it. The screen itself keeps only whether the modal is open,
 * which the bar and the modal share through showFilter.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '@/components/Box';
import { GuyWithThumb } from '@/components/illustrations';
import { LoadFailure } from '@/components/LoadFailure';
import { NotFoundError } from '@/components/QueryOutcome';
import { Screen, useInsets } from '@/components/Screen';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import { EstablishmentList } from '../lists/EstablishmentList';
import { AuthorizedNetworkFilter } from './AuthorizedNetworkFilter';
import { Search } from './Search';
import { SEARCH_FAILED, useNameSearch } from './useNameSearch';

/** The results of a search by name, in the old interface. */
export const SearchScreen = () => {
  // `filter` and `searchTerm` belong to the search that was asked for last, so while it loads they
  // can be ahead of the establishments on display.
  const results = useNameSearch();
  const { establishments, filter, hasFailed } = results;
  const [isFilterOpen, showFilter] = useState(false);
  // The band at the top adds this inset to its padding, since the screen is drawn at full height.
  const { top } = useInsets();
  const count = `foram encontradas ${establishments.length} farmácias`;

  // The count appears only when there are results, so it does not show zero. With an empty list,
  // hasFailed separates a search that broke, which offers a retry, from one that found nothing,
  // which names the searched term.
  return (
    <Screen fullScreen>
      <View
        testID="componentAuthorizedNetworkSearchList"
        style={[styles.band, { paddingTop: top + 16 }]}
      >
        <Search
          onPage
          filter={filter}
          showFilter={showFilter}
          searchTerm={results.searchTerm}
          coordinates={results.coordinates}
        />
      </View>
      <EstablishmentList
        establishments={establishments}
        cardNumber={results.cardNumber}
        isLoading={results.isLoading}
        onRefresh={results.reload}
        header={
          establishments.length > 0 ? (
            <Box p={2}>
              <TheText variant="h4">Resultado da busca</TheText>
              <TheText variant="body2" accessibilityLabel={count}>
                {count}
              </TheText>
            </Box>
          ) : undefined
        }
        empty={
          hasFailed ? (
            <LoadFailure
              isAboveBar
              illustration={GuyWithThumb}
              text={SEARCH_FAILED}
              onRetry={results.reload}
            />
          ) : (
            <NotFoundError termSearched={results.term} />
          )
        }
      />
      <AuthorizedNetworkFilter
        open={isFilterOpen}
        showFilter={showFilter}
        filter={filter}
        setFilter={results.setFilter}
      />
    </Screen>
  );
};

/**
 * The zIndex keeps the band's shadow visible: the list comes later in the tree and would otherwise
 * be drawn over it.
 */
const styles = StyleSheet.create({
  band: {
    paddingHorizontal: 16,
    paddingBottom: 16,
    backgroundColor: theme.palette.common.white,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.12)',
    zIndex: 1,
  },
});
