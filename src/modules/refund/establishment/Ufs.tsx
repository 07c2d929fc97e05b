/*
 * Loads the states on opening and writes the chosen one to the shared refund state, which the
 * establishment form reads for its display and for the search for cities.
 */
import { useEffect } from 'react';
import { useBackKey } from '@/components/Header';
import { useRefundState } from '@/services/app-state';
import { useNavigation, useRoute } from '@/services/navigation';
import { OptionPage } from '../components/OptionPage';
import { type FederativeUnit, useRefundStatesEffects } from './useRefundStatesEffects';

/** Asks for the pharmacy's state. */
export const Ufs = () => {
  const { goBack, isFocused } = useNavigation();
  const { ufID } = useRoute<'refund/ufs'>().params ?? {};
  const [{ state }, { setState, setCity }] = useRefundState();
  const { statesParsed, getStatesFromApi, loading } = useRefundStatesEffects();
  useBackKey(goBack);
  useEffect(() => {
    getStatesFromApi();
  }, [getStatesFromApi]);

  const choose = ({ id, abbrev, name }: FederativeUnit) => {
    if (!isFocused()) return;
    // The chosen city belongs to the old state.
    if (id !== state?.id) setCity(undefined);
    // The fields shift here: name takes the abbreviation, such as SP, and description the full
    // name. The form passes name on to the Cities screen as the search key, so swapping them would
    // break that search.
    setState({ id, name: abbrev, description: name });
    goBack();
  };

  return (
    <OptionPage
      names={{ list: 'UfList', item: 'UfListItem' }}
      title="Informe um estado"
      items={statesParsed}
      chosenId={ufID}
      isLoading={loading}
      onRefresh={getStatesFromApi}
      onPress={choose}
    />
  );
};
