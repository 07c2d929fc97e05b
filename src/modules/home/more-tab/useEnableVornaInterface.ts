import { useNavigation } from '@/services/navigation';
import { getItem, removeItem, setItem } from '@/services/storage';
import { useExclusive } from '@/services/timing';

/** Set while the new interface is the chosen one. */
const CHOSEN = 'is-vorna-enabled-interface';

/** Leads to the new interface or, while that is the chosen one, back to the old one's home. */
export function useEnableVornaInterface() {
  const { reset } = useNavigation();

  // A second press would lead back at once.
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
