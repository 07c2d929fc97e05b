/** Asks before it dials. */
export const dialler = 'telprompt:';
