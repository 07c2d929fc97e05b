import { useMemo } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { moreConfig, type SettingRow } from './moreConfig';

/** The rows of the menu for the signed-in person. Empty until the person's data are known. */
export function useSettings(): SettingRow[] {
  const [{ beneficiary, isPharmacyAuthorized }, { getFeatureFlag }] = useBeneficiaryService();
  const hasPrograms = Boolean(getFeatureFlag('HabilitaIntegraçãoPBMApp'));
  const isKnown = Boolean(beneficiary.dependents);

  return useMemo(() => {
    const hidden = [
      !isPharmacyAuthorized && 'more/dependents-list',
      !hasPrograms && 'programs/index',
    ];
    return isKnown ? moreConfig.settings.filter(({ redirect }) => !hidden.includes(redirect)) : [];
  }, [isKnown, isPharmacyAuthorized, hasPrograms]);
}
