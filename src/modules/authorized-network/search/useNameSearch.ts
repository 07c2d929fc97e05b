/*
 * Runs the name search for both results screens. The route gives the first name and filter, which
 * are then kept as `wanted`; each change to it starts a request through the effect. The answer
 * updates the list and the outcome, from which the loading and failure flags follow.
 */
import { useEffect, useState } from 'react';
import type { FilterChoice } from '@/records/establishment';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useFindEstablishments } from '@/services/establishments';
import { useRoute } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { useEstablishments } from '../favourites/changes';

export const SEARCH_FAILED = 'Não foi possível concluir a busca.';

/** Searches for establishments by name, within a kilometre of the place that the map showed. */
export function useNameSearch() {
  const { params } = useRoute<'authorized-network/search'>();
  const { name = '', coordinates, useFilter } = params ?? {};
  const { latitude, longitude } = coordinates ?? {};
  const [{ beneficiary }] = useBeneficiaryService();
  const cardNumber = beneficiary.activeCard?.number;
  const { addError, removeErrors } = useStatus();
  const find = useFindEstablishments();
  // Route parameters only seed this state on mount. `useFilter` is a route parameter here, not a
  // hook.
  const [wanted, setWanted] = useState<{ name: string; filter?: Partial<FilterChoice> }>({
    name,
    filter: useFilter,
  });
  const [establishments, setEstablishments] = useEstablishments([]);
  const [outcome, setOutcome] = useState<'loading' | 'found' | 'failed'>('loading');

  useEffect(() => {
    // With no place to search around, no request is sent and the screen shows its empty state
    // instead of loading for ever.
    if (latitude === undefined || longitude === undefined) return setOutcome('found');
    setOutcome('loading');
    find({
      ...wanted.filter,
      cardNumber,
      name: wanted.name,
      distanceInKm: '1',
      latitude: String(latitude),
      longitude: String(longitude),
    }).then((found) => {
      // No answer object means there is nothing to report, so the list and the outcome stay as
      // they are.
      if (!found) return;
      // An empty array is truthy and counts as found; only a missing list is a failure. The
      // earlier results then stay, and hasFailed remains false while there are some.
      setOutcome(found.establishments ? 'found' : 'failed');
      if (found.establishments) setEstablishments(found.establishments);
      else addError({ message: SEARCH_FAILED });
    });
  }, [wanted, cardNumber, latitude, longitude, find, setEstablishments, addError]);

  const search = (changes: Partial<typeof wanted> = {}) => {
    removeErrors();
    // Builds a new object even without changes, which is what makes reload() run the effect again.
    setWanted({ ...wanted, ...changes });
  };

  return {
    establishments,
    cardNumber,
    coordinates,
    term: wanted.name,
    filter: wanted.filter,
    isLoading: outcome === 'loading',
    hasFailed: outcome === 'failed' && establishments.length === 0,
    /** An empty name keeps the shown results. */
    searchTerm: (typed: string) => typed && search({ name: typed }),
    setFilter: (filter: FilterChoice) => search({ filter }),
    reload: () => search(),
  };
}
