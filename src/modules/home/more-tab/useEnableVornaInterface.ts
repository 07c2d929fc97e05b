import { HOME_SCREEN, HOME_VORNA_BENEFITS_SCREEN, MODULE } from '@/routes';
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

const oldHome = { name: MODULE.HOME, params: { screen: HOME_SCREEN.HOME_MAIN } } as const;

const newHome = {
  name: MODULE.HOME_VORNA_BENEFITS,
  params: { screen: HOME_VORNA_BENEFITS_SCREEN.HOME_VORNA_BENEFITS_MAIN },
} as const;
