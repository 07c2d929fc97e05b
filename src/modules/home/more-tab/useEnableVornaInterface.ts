import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { getItem, removeItem, setItem } from '@/services/storage';

/** The key that is set if the user has chosen the new interface. */
const CHOSEN = 'is-vorna-enabled-interface';

/** Changes to the new interface. If that is the chosen one already, changes back to the old home. */
export function useEnableVornaInterface() {
  const { reset } = useNavigation();

  // A second press would change back at once.
  const [handleChangeInterface] = useExclusive(async () => {
    const isChosen = await getItem(CHOSEN).catch(() => null);
    const change = isChosen ? removeItem(CHOSEN) : setItem(CHOSEN, 'true');
    change.catch(() => undefined);
    reset({ index: 0, routes: [isChosen ? oldHome : newHome] });
  });
  return { handleChangeInterface };
}

const oldHome = { name: 'home', params: { screen: 'home/main' } } as const;

const newHome = {
  name: 'home-vorna-benefits',
  params: { screen: 'home-vorna-benefits/main' },
} as const;
