import { useCallback, useRef } from 'react';
import { INVOICE_SCREEN } from '@/routes';
import type { InvoiceParams } from '@/routes/invoice';
import { isAccessKeyValid } from '@/services/brazil';
import { useFocusEffect, useIsFocused, useNavigation, useRoute } from '@/services/navigation';
import { useStatus } from '@/services/status';

/** Takes one valid reading each time the scanner has the focus, and refuses each wrong code once. */
export function useInvoiceScanner() {
  const { navigate } = useNavigation();
  const { params } = useRoute<'invoice/index'>();
  const { addError, removeErrors } = useStatus();
  const isScanning = useIsFocused();
  const seen = useRef(new Set<string>());
  const isDone = useRef(false);

  useFocusEffect(
    useCallback(() => {
      seen.current.clear();
      isDone.current = false;
    }, []),
  );

  const openForm = (next: InvoiceParams['invoice/overview']) => {
    // What was wrong with a code says nothing about the form.
    removeErrors();
    navigate(INVOICE_SCREEN.OVERVIEW, next);
  };

  const handleOnBarCodeRead = (QRCodeData: string) => {
    const invoiceData = QRCodeData.split('?p=')[1]?.split('|')[0]?.trim();
    if (invoiceData === undefined || isDone.current || seen.current.has(QRCodeData)) return;
    seen.current.add(QRCodeData);
    if (!isAccessKeyValid(invoiceData)) {
      addError({ message: 'QR code inválido', isVorna: true });
      return;
    }
    isDone.current = true;
    openForm({ ...params, invoiceData, QRCodeData });
  };

  const fillManually = () => openForm(params);

  return { isScanning, handleOnBarCodeRead, fillManually };
}
