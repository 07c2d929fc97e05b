import { lazyScreen, signedInStack } from '@/flows/stack';
import type { PrescriptionParams } from '@/routes/prescription';
import { usePausedRecording } from '@/services/session-recording';

/** Prescriptions: taken, checked, sent, looked at and removed. */
export const PrescriptionNavigator = () => {
  // Nobody else is to see what stands on a prescription.
  usePausedRecording();
  return <Stack />;
};

const Stack = signedInStack<PrescriptionParams>({
  screens: {
    'prescription/index': lazyScreen(() => import('./list/Prescriptions'), 'Prescriptions'),
    'prescription/send': lazyScreen(() => import('./send/PrescriptionsSend'), 'PrescriptionsSend'),
    'prescription/show': lazyScreen(() => import('./picture/ShowPrescription'), 'ShowPrescription'),
    'prescription/select-vorna': lazyScreen(
      () => import('./list/PrescriptionSelectVornaScreen'),
      'PrescriptionSelectVornaScreen',
    ),
    'prescription/list-vorna': lazyScreen(
      () => import('./list/PrescriptionListVornaScreen'),
      'PrescriptionListVornaScreen',
    ),
    'prescription/show-vorna': lazyScreen(
      () => import('./picture/PrescriptionShowVornaScreen'),
      'PrescriptionShowVornaScreen',
    ),
  },
});
