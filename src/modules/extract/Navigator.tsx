import { signedInStack } from '@/flows/stack';
import type { ExtractParams } from '@/routes/extract';
import { ExtractDetail } from './purchase/ExtractDetail';

/** One purchase of the pharmacy benefit. */
export const ExtractNavigator = signedInStack<ExtractParams>({
  screens: { 'extract/extract-detail': ExtractDetail },
});
