/*
 * Sets up the stack of programme screens, each loaded lazily. The provider surrounds the whole
 * stack, so the product chosen on one screen is still there on the next, and `usePrograms` throws
 * outside it.
 */
import { lazyScreen, signedInStack } from '@/flows/stack';
import type { ProgramsParams } from '@/routes/programs';
import { ProgramsProvider } from './ProgramsProvider';

/** The screens of the pharmaceutical industry's discount programmes. */
export const ProgramsNavigator = () => (
  <ProgramsProvider>
    <Stack />
  </ProgramsProvider>
);

const Stack = signedInStack<ProgramsParams>({
  screens: {
    'programs/index': lazyScreen(() => import('./main/ProgramsScreen'), 'ProgramsScreen'),
    'programs/activy-form': lazyScreen(
      () => import('./activation/ActiveProgramsWebview'),
      'ActiveProgramsWebview',
    ),
    'programs/success-activation': lazyScreen(
      () => import('./activation/SuccessActivation'),
      'SuccessActivation',
    ),
  },
});
