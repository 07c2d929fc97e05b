/**
 * Metro picks this file over `phoneApps.ts` on iOS, so both must export the same fields.
 */
export const maps = { url: 'http://maps.apple.com/maps', name: 'apple_maps' };
