/** The scheme of addresses that open the phone's dialler. */
export const dialler = 'tel:';
