import { signedInStack } from '@/flows/stack';
import type { InvoiceParams } from '@/routes/invoice';
import { Invoices } from './screens/Invoices';
import { InvoicesConfirmation } from './screens/InvoicesConfirmation';
import { InvoicesOverview } from './screens/InvoicesOverview';

/** Sends the fiscal invoice of a purchase: read from its QR code, or typed. */
export const InvoiceNavigator = signedInStack<InvoiceParams>({
  screens: {
    'invoice/index': Invoices,
    'invoice/overview': InvoicesOverview,
    'invoice/confirmation': InvoicesConfirmation,
  },
});
