import { useCallback, useState } from 'react';
import type { CurrentSale } from '@/records/purchase';
import { logEvent, reportFailure } from '@/services/analytics';
import { useFocusEffect } from '@/services/navigation';
import { type Prescription, usePrescriptionEffects } from '@/services/prescriptions';
import { useStatus } from '@/services/status';

/** What was sent for a purchase or a card, loaded anew on each return, and removed once confirmed. */
export function useSentPrescriptions(saleData?: CurrentSale | null, cardNumber?: string | null) {
  const { requestPrescriptionsApi, removePrescriptionOperation, ...loaded } =
    usePrescriptionEffects();
  const status = useStatus();
  const [toRemove, setToRemove] = useState<Prescription>();

  const reload = useCallback(() => {
    logEvent('updatePrescriptionsList');
    void requestPrescriptionsApi({ saleData, cardNumber });
  }, [requestPrescriptionsApi, saleData, cardNumber]);
  useFocusEffect(reload);

  const remove = async (prescription: Prescription) => {
    logEvent('onRemoveApiPress', { id: prescription.id });
    setToRemove(undefined);
    try {
      await removePrescriptionOperation(prescription);
    } catch (failure) {
      reportFailure(failure);
      status.addError({ message: 'Não foi possivel realizar esta ação.' });
    }
  };

  const isAsked = Boolean(cardNumber ?? saleData?.cardNumber);
  const isStarting = isAsked && !loaded.hasAnswer && !loaded.prescriptionError;
  return {
    prescriptions: loaded.prescriptionListApi,
    /** Nothing is known yet, or a prescription is being removed. */
    isLoading: isStarting || loaded.isRemoving,
    hasFailed: loaded.prescriptionError === true,
    reload,
    askToRemove: setToRemove,
    /** Properties of the sheet that asks before a removal. */
    removal: {
      show: toRemove !== undefined,
      onClose: () => setToRemove(undefined),
      onRemove: () => toRemove && void remove(toRemove),
    },
  };
}
