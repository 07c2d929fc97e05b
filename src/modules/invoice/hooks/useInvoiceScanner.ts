import { useCallback, useRef } from 'react';
import type { InvoiceParams } from '@/routes/invoice';
import { isAccessKeyValid } from '@/services/brazil';
import { useFocusEffect, useIsFocused, useNavigation, useRoute } from '@/services/navigation';
import { useStatus } from '@/services/status';

/** A code that the camera has not reported for this many milliseconds is out of sight. */
const OUT_OF_SIGHT = 1000;
/** After a return to the scanner the camera may need this many milliseconds to see the code again. */
const CAMERA_STARTS = 3000;

/** Handles each code once. If the code was out of sight meanwhile, handles it again. */
export function useInvoiceScanner() {
  const { navigate } = useNavigation();
  const { params } = useRoute<'invoice/index'>();
  const { addError, removeErrors } = useStatus();
  const isScanning = useIsFocused();
  /** Until when each code counts as still in sight. */
  const inSight = useRef(new Map<string, number>());
  const isDone = useRef(false);

  useFocusEffect(
    useCallback(() => {
      isDone.current = false;
      const codes = inSight.current;
      for (const code of codes.keys()) codes.set(code, Date.now() + CAMERA_STARTS);
    }, []),
  );

  const openForm = (next: InvoiceParams['invoice/overview']) => {
    // Removes errors about a code, which would be confusing on the form.
    removeErrors();
    navigate('invoice/overview', next);
  };

  const handleOnBarCodeRead = (QRCodeData: string) => {
    const invoiceData = QRCodeData.split('?p=')[1]?.split('|')[0]?.trim();
    if (invoiceData === undefined || isDone.current) return;
    const until = inSight.current.get(QRCodeData) ?? 0;
    inSight.current.set(QRCodeData, Math.max(until, Date.now() + OUT_OF_SIGHT));
    if (Date.now() < until) return;

    if (!isAccessKeyValid(invoiceData)) {
      addError({ message: 'QR code inválido' });
      return;
    }
    isDone.current = true;
    openForm({ ...params, invoiceData, QRCodeData });
  };

  const fillManually = () => openForm(params);

  return { isScanning, handleOnBarCodeRead, fillManually };
}
