import type { ParamsOf } from './params';

export const PRESCRIPTION_SCREEN = {
  MAIN: 'prescription/index',
  SEND: 'prescription/send',
  SHOW: 'prescription/show',
  SELECT_BENEFIT_VORNA: 'prescription/select-vorna',
  LIST_VORNA: 'prescription/list-vorna',
  SHOW_VORNA: 'prescription/show-vorna',
} as const;

export type PrescriptionParams = ParamsOf<
  typeof PRESCRIPTION_SCREEN,
  { 'prescription/show': { imageLocation?: string; count?: number } | undefined }
>;
