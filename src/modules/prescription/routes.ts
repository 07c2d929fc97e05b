/**
 * Route names of the prescription screens; `as const` keeps each value a literal type.
 */
export const PRESCRIPTION_SCREEN = {
  MAIN: 'prescription/index',
  SEND: 'prescription/send',
  SHOW: 'prescription/show',
  SELECT_BENEFIT_VORNA: 'prescription/select-vorna',
  LIST_VORNA: 'prescription/list-vorna',
  SHOW_VORNA: 'prescription/show-vorna',
} as const;
