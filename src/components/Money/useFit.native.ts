/** Does nothing: on phones `adjustsFontSizeToFit` makes a long amount smaller. */
export const useFit = () => undefined;
