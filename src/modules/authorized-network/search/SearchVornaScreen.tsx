/*
 * Shows the results of a name search with the new interface's bar, list and filter page.
 * useNameSearch holds the name, the filter and the results, and the three parts change or repeat
 * the search through its functions. Whenever the list of establishments changes, the number of
 * results and their mean distance are logged.
 */
import { useEffect, useState } from 'react';
import { FailedBlock } from '@/components/Notice';
import { Page } from '@/components/Page';
import { NotFoundError } from '@/components/QueryOutcome';
import type { Establishment } from '@/records/establishment';
import { logEvent } from '@/services/analytics';
import { logNetworkView } from '../analytics';
import { EstablishmentListVorna } from '../lists/EstablishmentListVorna';
import { AuthorizedNetworkFilterVorna } from './AuthorizedNetworkFilterVorna';
import { SearchVorna } from './SearchVorna';
import { SEARCH_FAILED, useNameSearch } from './useNameSearch';

/** The results of a search by name, in the new interface. */
export const SearchVornaScreen = () => {
  const results = useNameSearch();
  const { establishments, filter, term, hasFailed } = results;
  const [isFilterOpen, showFilter] = useState(false);
  // Depends on the list itself, so opening the filters or a change in the loading state logs
  // nothing. It also runs on mount, before a search has answered. logResults returns nothing, so
  // the effect has no cleanup.
  useEffect(() => logResults(establishments), [establishments]);

  return (
    <Page scrolls={false}>
      <SearchVorna
        onPage
        showRightButton={false}
        coordinates={results.coordinates}
        filter={filter}
        showFilter={showFilter}
        searchTerm={results.searchTerm}
      />
      <EstablishmentListVorna
        establishments={establishments}
        cardNumber={results.cardNumber}
        isLoading={results.isLoading}
        onRefresh={results.reload}
        empty={
          hasFailed ? (
            <FailedBlock onRetry={results.reload}>{SEARCH_FAILED}</FailedBlock>
          ) : (
            <NotFoundError termSearched={term} />
          )
        }
      />
      <AuthorizedNetworkFilterVorna
        open={isFilterOpen}
        showFilter={showFilter}
        filter={filter}
        setFilter={results.setFilter}
      />
    </Page>
  );
};

function logResults(establishments: readonly Establishment[]) {
  // A distance that is missing or not a number becomes 0, as a single NaN would spoil the whole
  // sum. Such entries still count in the mean.
  const distances = establishments.map(({ distance }) => Number(distance) || 0);
  // Distances of 1, 2 and 6 add up to 9 and give a mean of 3. For an empty list the divisor
  // becomes 1, so the mean is 0 and not NaN.
  const total = distances.reduce((sum, distance) => sum + distance, 0);
  logEvent('visualizacao_card_estabelecimento', {
    qtd_resultados: distances.length,
    distancia_media: total / (distances.length || 1),
  });
  logNetworkView();
}
