import { useCallback, useEffect, useRef, useState } from 'react';
import { location } from '@/platform/location';
import type { NearbyPharmacy } from '@/records/establishment';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useFindEstablishments } from '@/services/establishments';
import { hasLocationPermission, requestLocationPermission } from '@/services/location';
import { logAnalyticsNetwork } from './logAnalyticsNetwork';
import { selectStores } from './selectStores';

/** The stores with the best prices near the user. Loads them when the app has the permission. */
export function useNearbyStores() {
  const [{ beneficiary }] = useBeneficiaryService();
  const userId = beneficiary.person?.identity;
  const isSignedIn = Boolean(beneficiary.id);
  const find = useFindEstablishments();
  /** Undefined until the phone has answered. */
  const [isPermitted, setIsPermitted] = useState<boolean>();
  const [stores, setStores] = useState<readonly NearbyPharmacy[]>([]);
  const [outcome, setOutcome] = useState<'loading' | 'loaded' | 'failed'>('loading');

  useEffect(() => {
    hasLocationPermission().then(setIsPermitted);
  }, []);

  const latest = useRef<object>(undefined);
  const load = useCallback(async () => {
    const run = {};
    latest.current = run;
    setOutcome('loading');
    const position = await location.getPosition(accuracy).catch(() => undefined);
    if (latest.current !== run) return;
    if (!position) return setOutcome('failed');
    const found = await find({
      cardNumber: beneficiary.activeCard?.number,
      distanceInKm: '10',
      latitude: String(position.latitude),
      longitude: String(position.longitude),
    });
    if (!found || latest.current !== run) return;
    if (!found.establishments) return setOutcome('failed');

    const nearby = selectStores(found.establishments, position);
    setStores(nearby);
    setOutcome('loaded');
    if (nearby.length === 0 || !userId) return;
    logAnalyticsNetwork('view_rede_preco_home', {
      user_id: userId,
      qtd_redes: nearby.length,
      origem_localizacao: `${position.latitude},${position.longitude}`,
    });
  }, [find, beneficiary, userId]);

  // A refresh of the home loads the person's record again, which changes `load` and so loads the stores
  // again. At a sign-out the record is emptied while the home is still open, which cancels the search.
  useEffect(() => {
    if (isPermitted && isSignedIn) load();
    return () => {
      latest.current = undefined;
    };
  }, [isPermitted, isSignedIn, load]);

  return {
    stores,
    userId,
    isPermitted,
    isLoading: isPermitted === undefined || (isPermitted && outcome === 'loading'),
    hasFailed: outcome === 'failed',
    load,
    /** Asks the user for the permission and says whether it was granted. */
    async requestPermission(): Promise<boolean> {
      const isGranted = await requestLocationPermission();
      setIsPermitted(isGranted);
      return isGranted;
    },
  };
}

const accuracy = { highAccuracy: true, timeout: 15_000, maximumAge: 10_000 };
