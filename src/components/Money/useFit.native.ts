/** `adjustsFontSizeToFit` does it. */
export const useFit = () => undefined;
