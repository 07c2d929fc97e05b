import { useCallback, useState } from 'react';
import type { CurrentSale } from '@/records/purchase';
import { logEvent, reportFailure } from '@/services/analytics';
import { useFocusEffect } from '@/services/navigation';
import { type Prescription, sending, usePrescriptionEffects } from '@/services/prescriptions';
import { useStatus } from '@/services/status';

/** Loads the sent prescriptions of a purchase or a card each time the screen is shown, and removes them. */
export function useSentPrescriptions(saleData?: CurrentSale | null, cardNumber?: string | null) {
  const { requestPrescriptionsApi, removePrescriptionOperation, ...loaded } =
    usePrescriptionEffects();
  const status = useStatus();
  const [toRemove, setToRemove] = useState<Prescription>();

  const reload = useCallback(() => {
    logEvent('updatePrescriptionsList');
    void requestPrescriptionsApi({ saleData, cardNumber });
  }, [requestPrescriptionsApi, saleData, cardNumber]);
  useFocusEffect(
    useCallback(() => {
      reload();
      // A prescription that arrives meanwhile belongs on the list, too.
      return sending.subscribe(reload);
    }, [reload]),
  );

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
    /** Whether the first answer is still missing, or a prescription is being removed. */
    isLoading: isStarting || loaded.isRemoving,
    hasFailed: loaded.prescriptionError === true,
    reload,
    askToRemove: setToRemove,
    /** The properties of the sheet that asks the user to confirm a removal. */
    removal: {
      show: toRemove !== undefined,
      onClose: () => setToRemove(undefined),
      onRemove: () => toRemove && void remove(toRemove),
    },
  };
}
