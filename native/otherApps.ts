/*
 * Declares in both native projects which other apps' URL schemes the app may ask about. The
 * Android manifest gets one VIEW intent for each scheme it lacks, while the iOS list is set as a
 * whole.
 */
import { type ConfigPlugin, withAndroidManifest, withInfoPlist } from 'expo/config-plugins';

/** The schemes of other apps' addresses. Phones tell only for listed schemes whether they can open them. */
const schemes = {
  android: ['tel', 'mailto', 'whatsapp', 'waze', 'geo'],
  ios: ['tel', 'telprompt', 'mailto', 'whatsapp', 'waze', 'comgooglemaps'],
};

export const withOtherApps: ConfigPlugin = (config) =>
  withInfoPlist(
    withAndroidManifest(config, (android) => {
      // The first `queries` element is searched and extended, and an empty one is made if there is
      // none. Schemes found there are skipped, so a second run adds nothing.
      const [query = {}, ...others] = android.modResults.manifest.queries;
      const { intent: known = [] } = query;
      const isKnown = (scheme: string) =>
        known.some(({ data }) => data?.some(({ $ }) => $['android:scheme'] === scheme));
      const missing = schemes.android
        .filter((scheme) => !isKnown(scheme))
        .map((scheme) => ({
          action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
          data: [{ $: { 'android:scheme': scheme } }],
        }));
      android.modResults.manifest.queries = [
        { ...query, intent: [...known, ...missing] },
        ...others,
      ];
      return android;
    }),
    (ios) => {
      // This replaces a list that is already there, so every scheme needed on iOS must stand in
      // `schemes.ios`.
      ios.modResults.LSApplicationQueriesSchemes = schemes.ios;
      return ios;
    },
  );
