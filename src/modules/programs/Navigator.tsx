import { lazyScreen, signedInStack } from '@/flows/stack';
import type { ProgramsParams } from '@/routes/programs';

const Unavailable = lazyScreen(() => import('@/flows/stack'), 'UnavailableScreen');

/** The industry's discount programmes. */
export const ProgramsNavigator = signedInStack<ProgramsParams>({
  screens: {
    'programs/index': Unavailable,
    'programs/activy-form': Unavailable,
    'programs/success-activation': Unavailable,
  },
});
