/** Asks before it dials. */
export const dialler = 'telprompt:';

export const maps = { url: 'http://maps.apple.com/maps', name: 'apple_maps' };
