/*
 * Loads the cities of the state named in the route and writes the chosen one to the shared refund
 * state, where the establishment form picks it up after the way back.
 */
import { useCallback, useEffect } from 'react';
import { useBackKey } from '@/components/Header';
import { useRefundState } from '@/services/app-state';
import { useNavigation, useRoute } from '@/services/navigation';
import type { Option } from '../components/OptionList';
import { OptionPage } from '../components/OptionPage';
import { useRefundCitiesEffects } from './useRefundCitiesEffects';

/** Asks for the pharmacy's city. */
export const Cities = () => {
  const { goBack, isFocused } = useNavigation();
  const { ufName, cityId } = useRoute<'refund/cities'>().params ?? {};
  const [, { setCity }] = useRefundState();
  const { citiesParsed, getCitiesFromApi, loading } = useRefundCitiesEffects();
  useBackKey(goBack);
  // Without a state nothing is requested, and the page gets an empty list that doesn't count as
  // loading.
  const load = useCallback(() => {
    if (ufName) getCitiesFromApi(ufName);
  }, [getCitiesFromApi, ufName]);
  useEffect(load, [load]);

  const choose = (city: Option) => {
    // Ignores a second tap while the screen is closing, which would otherwise go back one screen
    // too far.
    if (!isFocused()) return;
    setCity(city);
    goBack();
  };

  return (
    <OptionPage
      names={{ list: 'UfList', item: 'UfListItem' }}
      title="Informe uma cidade"
      items={ufName ? citiesParsed : []}
      chosenId={cityId}
      isLoading={Boolean(ufName) && loading}
      onRefresh={load}
      onPress={choose}
    />
  );
};
