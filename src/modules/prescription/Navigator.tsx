/*
 * Wraps the stack of prescription screens in a component, which gives the hook that pauses
 * recording a place to run for all of them. The screens are passed as import functions, so their
 * modules load on demand.
 */
import { lazyScreen, signedInStack } from '@/flows/stack';
import type { PrescriptionParams } from '@/routes/prescription';
import { usePausedRecording } from '@/services/session-recording';

/** The screens to photograph, check, send, view and remove prescriptions. */
export const PrescriptionNavigator = () => {
  // Session recordings must not show prescriptions, because their content is private.
  usePausedRecording();
  return <Stack />;
};

/**
 * Created once, outside the component: a stack made during render would be a new component type
 * each time, and its screens would lose their state.
 */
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
