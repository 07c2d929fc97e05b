/*
 * Keeps all shared slices in one React state and hands them out, together with their setters, as a
 * single context value. A setter never reads the state itself: it passes a change function to the
 * update, which receives the latest slices. Several setters called in a row therefore build on
 * each other. A session reset goes the same way and keeps two of the slices.
 */
import { createContext, type PropsWithChildren, use, useMemo, useState } from 'react';
import { useSessionReset } from '@/services/session-reset';
import type { AppState, AppStateSetters, AppStateSlices } from './types';

/** State that features share while the app is open. */
export const useAppState = () => use(AppStateContext);

export function AppStateProvider({ children }: PropsWithChildren) {
  const [slices, setSlices] = useState(startingSlices);
  // Built once, so the setters keep their identity and effects may depend on them without running
  // again.
  const setters = useMemo(() => settersOf(setSlices), []);
  // Changes only with the slices. A new object on each render would make every reader render
  // again.
  const value = useMemo(() => ({ ...slices, ...setters }), [slices, setters]);
  useSessionReset(setters.resetContext);
  return <AppStateContext value={value}>{children}</AppStateContext>;
}

const startingSlices: AppStateSlices = {
  companyFeatureToggle: {},
  extractFeatureToggle: {},
  companyFirebaseParameters: null,
  statement: {},
  cycles: {},
  cyclesCardNumber: undefined,
  statementError: null,
  hasSpecialLimitPelmaroska: false,
  isNeededToRefreshExtract: false,
  invites: [],
  currentSale: {},
  routeContext: null,
  messageErro: '',
};

/** The state after a reset. The two kept values don't belong to a person. */
const resetSlices = ({
  isNeededToRefreshExtract,
  messageErro,
}: AppStateSlices): AppStateSlices => ({
  ...startingSlices,
  companyFirebaseParameters: {},
  routeContext: {},
  isNeededToRefreshExtract,
  messageErro,
});

type Update = (change: (slices: AppStateSlices) => AppStateSlices) => void;

/**
 * Has to stand above `AppStateContext`, whose default value calls it while the module loads.
 */
const settersOf = (update: Update): AppStateSetters => {
  const replace =
    <Name extends keyof AppStateSlices>(name: Name) =>
    (value: AppStateSlices[Name]) =>
      update((slices) => ({ ...slices, [name]: value }));

  return {
    saveCompanyFeatureToggle: (entries) =>
      update((slices) => ({
        ...slices,
        companyFeatureToggle: { ...slices.companyFeatureToggle, ...entries },
      })),
    saveExtractFeatureToggle: replace('extractFeatureToggle'),
    saveCompanyFirebaseParameters: replace('companyFirebaseParameters'),
    saveStatementData: replace('statement'),
    // Both go into one update, so no render pairs the cycles of one card with the number of
    // another.
    saveCyclesData: (cycles, cyclesCardNumber) =>
      update((slices) => ({ ...slices, cycles, cyclesCardNumber })),
    saveStatementError: replace('statementError'),
    checkSpecialLimitPelmaroska: replace('hasSpecialLimitPelmaroska'),
    handleRefreshExtract: replace('isNeededToRefreshExtract'),
    saveInvite: replace('invites'),
    saveCurrentSale: replace('currentSale'),
    saveRouteContext: replace('routeContext'),
    setErro: replace('messageErro'),
    // Passes the function, not a finished state, because `resetSlices` needs the present slices
    // for the values it keeps.
    resetContext: () => update(resetSlices),
  };
};

/**
 * No screen uses this yet, only `useAppState`. Without a provider it gives the starting values, and
 * setters that do nothing.
 */
export const AppStateContext = createContext<AppState>({
  ...startingSlices,
  ...settersOf(() => undefined),
});
