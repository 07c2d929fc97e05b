import { lazyScreen, signedInStack } from '@/flows/stack';
import type { IncentiveParams } from '@/routes/incentive';

/** The screens to join the health incentive and to request it for purchases. */
export const IncentiveNavigator = signedInStack<IncentiveParams>({
  screens: {
    'incentive/faq': lazyScreen(() => import('./about/IncentiveFaq'), 'IncentiveFaq'),
    'incentive/info': lazyScreen(() => import('./join/IncentiveInfo'), 'IncentiveInfo'),
    'incentive/request': lazyScreen(() => import('./request/IncentiveRequest'), 'IncentiveRequest'),
    'incentive/purchaseData': lazyScreen(
      () => import('./standalone/IncentivePurchaseData'),
      'IncentivePurchaseData',
    ),
    'incentive/purchasePharmacyData': lazyScreen(
      () => import('./pharmacy/IncentivePharmacyPurchaseData'),
      'IncentivePharmacyPurchaseData',
    ),
    'incentive/terms': lazyScreen(() => import('./about/IncentiveTerms'), 'IncentiveTerms'),
    'incentive/prescription': lazyScreen(
      () => import('./prescription/IncentivePrescriptions'),
      'IncentivePrescriptions',
    ),
    'incentive/showDocument': lazyScreen(
      () => import('./sent/IncentiveShowDocument'),
      'IncentiveShowDocument',
    ),
    'incentive/documentsSentConfirm': lazyScreen(
      () => import('./sent/IncentiveDocumentsSentConfirm'),
      'IncentiveDocumentsSentConfirm',
    ),
    'incentive/HealthTransactionDetail': lazyScreen(
      () => import('./detail/IncentiveTransactionDetail'),
      'IncentiveTransactionDetail',
    ),
  },
  // The form that was already sent is below this screen, and nobody should get back to it.
  options: { 'incentive/documentsSentConfirm': { gestureEnabled: false } },
});
