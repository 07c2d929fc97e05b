/*
 * Sets up the refund flow: a table of lazily loaded screens, wrapped in the state that they share.
 * RefundNavigator also ties two side effects to its own lifetime, the paused recording and the
 * clearing of the route context. The stack is built once when the module loads, while the provider
 * and the effects start when the navigator is mounted.
 */
import { useEffect } from 'react';
import { lazyScreen, signedInStack } from '@/flows/stack';
import type { RefundParams } from '@/routes/refund';
import { RefundStateProvider, useRouteContext } from '@/services/app-state';
import { usePausedRecording } from '@/services/session-recording';

/** Refunds for purchases that people have paid themselves. */
export const RefundNavigator = () => {
  // The effect that uses this function does nothing on mount and returns just a cleanup. The
  // cleanup runs when the navigator unmounts, but also if the function's identity changes, which
  // would empty the context in the middle of a refund.
  const { saveRouteContext } = useRouteContext();
  // Receipts, prescriptions and bank accounts must not be in recordings.
  usePausedRecording();
  // Later searches for medicines don't belong to a refund.
  useEffect(() => () => saveRouteContext({}), [saveRouteContext]);
  // The provider sits above the stack, so moving from one screen to another doesn't remount it. A
  // provider inside a single screen would not reach the others.
  return (
    <RefundStateProvider>
      <Stack />
    </RefundStateProvider>
  );
};

/**
 * The keys are the route names that callers pass to navigate, such as "refund/steps-refund" in
 * BankData and "refund/banks" in BankForm. They have to agree with the entries in guarded and
 * options, so a rename has to cover all of these places, and "refund/steps-reasons-not-fund" must
 * keep its spelling. The string after each import names the screen's export, as with BankData and
 * Banks. A module is imported through a function, so listing a screen here doesn't load it yet.
 */
const Stack = signedInStack<RefundParams>({
  screens: {
    'refund/my-refunds': lazyScreen(() => import('./requests/MyRefunds'), 'MyRefunds'),
    'refund/refund-details': lazyScreen(() => import('./details/RefundDetails'), 'RefundDetails'),
    'refund/refund-details-receipt-list': lazyScreen(
      () => import('./details/RefundDetailsReceiptList'),
      'RefundDetailsReceiptList',
    ),
    'refund/refund-details-receipt-image': lazyScreen(
      () => import('./details/RefundDetailsReceiptImage'),
      'RefundDetailsReceiptImage',
    ),
    'refund/instructions-refund': lazyScreen(
      () => import('./requests/InstructionsRefund'),
      'InstructionsRefund',
    ),
    'refund/steps-refund': lazyScreen(() => import('./hub/StepsRefund'), 'StepsRefund'),
    'refund/invoice-picture-confirm': lazyScreen(
      () => import('./receipt/InvoicePictureConfirm'),
      'InvoicePictureConfirm',
    ),
    'refund/invoice-picture': lazyScreen(
      () => import('./receipt/InvoicePicture'),
      'InvoicePicture',
    ),
    'refund/steps-reasons': lazyScreen(() => import('./reason/Reasons'), 'Reasons'),
    'refund/steps-reasons-not-fund': lazyScreen(
      () => import('./reason/ReasonsNotFound'),
      'ReasonsNotFound',
    ),
    'refund/purchase-information': lazyScreen(
      () => import('./purchase/PurchaseInformation'),
      'PurchaseInformation',
    ),
    'refund/confirm-purchase-information': lazyScreen(
      () => import('./purchase/ConfirmPurchaseInformation'),
      'ConfirmPurchaseInformation',
    ),
    'refund/confirm-cupom': lazyScreen(() => import('./purchase/ConfirmCupom'), 'ConfirmCupom'),
    'refund/products': lazyScreen(() => import('./products/Products'), 'Products'),
    'refund/prescription-information': lazyScreen(
      () => import('./prescriptions/PrescriptionInformation'),
      'PrescriptionInformation',
    ),
    'refund/prescriptions': lazyScreen(
      () => import('./prescriptions/Prescriptions'),
      'Prescriptions',
    ),
    'refund/confirm-invoice-information': lazyScreen(
      () => import('./purchase/ConfirmInvoiceInformation'),
      'ConfirmInvoiceInformation',
    ),
    'refund/error-refund': lazyScreen(() => import('./hub/ErrorRefund'), 'ErrorRefund'),
    'refund/refund-success': lazyScreen(() => import('./hub/RefundSuccess'), 'RefundSuccess'),
    'refund/bank-data': lazyScreen(() => import('./bank/BankData'), 'BankData'),
    'refund/ufs': lazyScreen(() => import('./establishment/Ufs'), 'Ufs'),
    'refund/cities': lazyScreen(() => import('./establishment/Cities'), 'Cities'),
    'refund/banks': lazyScreen(() => import('./bank/Banks'), 'Banks'),
    'refund/new-establishment': lazyScreen(
      () => import('./establishment/NewEstablishment'),
      'NewEstablishment',
    ),
  },
  guarded: ['refund/my-refunds'],
  options: {
    'refund/my-refunds': { contentStyle: { backgroundColor: '#EFEFEF' } },
    'refund/prescription-information': { contentStyle: { backgroundColor: '#f7f7f7' } },
    'refund/refund-details': { headerShown: true },
    'refund/instructions-refund': { headerShown: true },
    'refund/steps-reasons-not-fund': { headerShown: true },
    // The screen below belongs to a request that has been sent, so no swipe may lead back.
    'refund/refund-success': { gestureEnabled: false },
  },
});
