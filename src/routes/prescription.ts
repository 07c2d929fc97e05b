import type { SelectedUser } from '@/records/prescription';
import type { CurrentSale } from '@/records/purchase';
import type { ParamsOf } from './params';

/** No screen uses this yet. Its root route, with which the names of its screens begin. */
export const prescriptionConfig = { frontEndUrl: 'prescription' } as const;

export const PRESCRIPTION_SCREEN = {
  MAIN: 'prescription/index',
  SEND: 'prescription/send',
  SHOW: 'prescription/show',
  SELECT_BENEFIT_VORNA: 'prescription/select-vorna',
  LIST_VORNA: 'prescription/list-vorna',
  SHOW_VORNA: 'prescription/show-vorna',
} as const;

/** "Home" when a home opened the screen: what is sent then belongs to no purchase. */
type Entry = { previousScreen?: string; cardNumber?: string | null };

/** Where the file is, on the device or the web, and the number in its name. */
type ShownFile = { imageLocation?: string | null; count?: number | string | null };

export type PrescriptionParams = ParamsOf<
  typeof PRESCRIPTION_SCREEN,
  {
    'prescription/index': (Entry & { saleData?: CurrentSale | null }) | undefined;
    'prescription/send':
      | {
          beneficiary?: SelectedUser;
          /** The purchase that they are sent for, or null for none; else the one looked at last. */
          saleData?: CurrentSale | null;
          /** Called when the user leaves the page that tells of the success. */
          onSendPrescriptionFinished?: () => void;
        }
      | undefined;
    'prescription/show': ShownFile | undefined;
    'prescription/select-vorna': Entry | undefined;
    'prescription/list-vorna': (Entry & { name?: string | null }) | undefined;
    'prescription/show-vorna': ShownFile | undefined;
  }
>;
