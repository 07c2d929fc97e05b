/** The web address that the phone hands to its maps app, and what events call that app. */
export const maps = { url: 'http://maps.google.com/maps', name: 'google_maps' };
