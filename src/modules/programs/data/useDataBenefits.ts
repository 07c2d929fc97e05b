/*
 * Joins two requests, the programmes and the person's registrations, into the lists that screens
 * show. Both are sent on mount, and the lists are worked out again when an answer or the chosen
 * programme changes.
 */
import { useCallback, useMemo, useState } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { WsAcesso_consultPatientAllPrograms, WsAcesso_getAllPrograms } from '../documents';
import { activeBenefits, productsToActivate } from './benefits';
import { useMasterRequest } from './useMasterRequest';

/** Loads the industry's programmes and the signed-in person's registrations. */
export function useDataBenefits() {
  const [{ beneficiary }] = useBeneficiaryService();
  const programs = useMasterRequest(WsAcesso_getAllPrograms, 'query', {});
  const patient = useMasterRequest(WsAcesso_consultPatientAllPrograms, 'query', {
    cpf: beneficiary.person?.identity ?? '',
  });
  // Undefined until a screen chooses a programme, and `filteredProducts` is empty until then.
  const [idProgram, setIdProgram] = useState<string | null>();

  const benefictsProducts = useMemo(
    () => activeBenefits(programs.data, patient.data),
    [programs.data, patient.data],
  );
  // Waits for the registrations. Without them nothing counts as active, and products the person
  // already has would be offered.
  const filteredProducts = useMemo(
    () => (patient.data ? productsToActivate(programs.data, idProgram, benefictsProducts) : []),
    [programs.data, patient.data, idProgram, benefictsProducts],
  );

  // The result objects are new on each render, but these functions are stable, so
  // `refetchBenefits` is stable too.
  const refetchPrograms = programs.refetch;
  const patientRefetch = patient.refetch;
  // Returns the answers because a caller's `patientData` still belongs to the render in which it
  // was called. A failed request gives null here and does not stop the second one.
  const refetchBenefits = useCallback(async () => {
    const updatedPrograms = await refetchPrograms();
    return { updatedPrograms, updatedPatient: await patientRefetch() };
  }, [refetchPrograms, patientRefetch]);

  return {
    data: programs.data,
    patientData: patient.data,
    idProgram,
    /** Chooses the programme whose products are in `filteredProducts`. */
    setIdProgram,
    benefictsProducts,
    filteredProducts,
    /** Whether the programmes are being loaded. It says nothing about the registrations. */
    loading: programs.loading,
    loadingBenefits: programs.loading || patient.loading,
    errorBenefits: programs.error ?? patient.error,
    refetchBenefits,
    patientRefetch,
  };
}
