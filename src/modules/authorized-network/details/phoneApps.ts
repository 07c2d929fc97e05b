/** The web address that opens the phone's maps app, and the name of that app in events. */
export const maps = { url: 'http://maps.google.com/maps', name: 'google_maps' };
