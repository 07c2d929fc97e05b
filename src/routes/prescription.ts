import type { SelectedUser } from '@/records/prescription';
import type { CurrentSale } from '@/records/purchase';
import type { ParamsOf } from './params';

/** No screen uses this yet. The root route of the prescriptions. The names of their screens begin with it. */
export const prescriptionConfig = { frontEndUrl: 'prescription' } as const;

export const PRESCRIPTION_SCREEN = {
  MAIN: 'prescription/index',
  SEND: 'prescription/send',
  SHOW: 'prescription/show',
  SELECT_BENEFIT_VORNA: 'prescription/select-vorna',
  LIST_VORNA: 'prescription/list-vorna',
  SHOW_VORNA: 'prescription/show-vorna',
} as const;

/** `previousScreen` is "Home" if a home opened the screen. Then new prescriptions belong to no purchase. */
type Entry = { previousScreen?: string; cardNumber?: string | null };

/** `imageLocation` is the address of the file, on the phone or the web. `count` is the number in its name. */
type ShownFile = { imageLocation?: string | null; count?: number | string | null };

export type PrescriptionParams = ParamsOf<
  typeof PRESCRIPTION_SCREEN,
  {
    'prescription/index': (Entry & { saleData?: CurrentSale | null }) | undefined;
    'prescription/send':
      | {
          beneficiary?: SelectedUser;
          /** The prescriptions' purchase, or null. If undefined, the last viewed purchase is used. */
          saleData?: CurrentSale | null;
          /** Called when the user leaves the success page. */
          onSendPrescriptionFinished?: () => void;
        }
      | undefined;
    'prescription/show': ShownFile | undefined;
    'prescription/select-vorna': Entry | undefined;
    'prescription/list-vorna': (Entry & { name?: string | null }) | undefined;
    'prescription/show-vorna': ShownFile | undefined;
  }
>;
