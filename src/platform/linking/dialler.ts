/** How an address begins that the phone's dialler opens. */
export const dialler = 'tel:';
