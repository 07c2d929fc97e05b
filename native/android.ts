import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAndroidStyles,
} from 'expo/config-plugins';

/** Gives Gradle enough memory for a release. What Expo's template gives it can be too little. */
export const withMemoryForReleases =
  AndroidConfig.BuildProperties.createBuildGradlePropsConfigPlugin(
    [
      {
        propName: 'org.gradle.jvmargs',
        propValueGetter: () => '-Xmx4096m -XX:MaxMetaspaceSize=1536m',
      },
    ],
    'withMemoryForReleases',
  );

/**
 * Keeps phones from changing how the app looks. Some darken light apps by force, and mirror them if the
 * phone's language is written from right to left.
 */
export const withOwnLook: ConfigPlugin = (config) =>
  withAndroidStyles(
    withAndroidManifest(config, (android) => {
      const application = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
      application.$['android:supportsRtl'] = 'false';
      // A library may say "true", which would end the build.
      application.$['tools:replace'] = 'android:supportsRtl';
      return android;
    }),
    (styles) => {
      styles.modResults = AndroidConfig.Styles.assignStylesValue(styles.modResults, {
        add: true,
        parent: AndroidConfig.Styles.getAppThemeGroup(),
        name: 'android:forceDarkAllowed',
        value: 'false',
      });
      return styles;
    },
  );
