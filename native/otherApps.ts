import { type ConfigPlugin, withAndroidManifest, withInfoPlist } from 'expo/config-plugins';

/** What begins the addresses of other apps that this one opens: the phone says of no others whether it can. */
const schemes = {
  android: ['tel', 'mailto', 'whatsapp', 'waze', 'geo'],
  ios: ['tel', 'telprompt', 'mailto', 'whatsapp', 'waze', 'comgooglemaps'],
};

export const withOtherApps: ConfigPlugin = (config) =>
  withInfoPlist(
    withAndroidManifest(config, (android) => {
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
      ios.modResults.LSApplicationQueriesSchemes = schemes.ios;
      return ios;
    },
  );
