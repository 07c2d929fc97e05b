import { signedInStack } from '@/flows/stack';
import type { ExtractParams } from '@/routes/extract';
import { ExtractDetail } from './purchase/ExtractDetail';

/** The details of a purchase of the pharmacy benefit. */
export const ExtractNavigator = signedInStack<ExtractParams>({
  screens: { 'extract/extract-detail': ExtractDetail },
});
