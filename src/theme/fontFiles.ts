const faces = {
  'Hind-Light': 300,
  'Hind-Regular': 400,
  'Hind-Medium': 500,
  'Hind-Bold': 700,
  'Roboto-Regular': 400,
  'Roboto-Medium': 500,
  'Roboto-Bold': 700,
  'Ubuntu-Regular': 400,
  'Ubuntu-Medium': 500,
  'Ubuntu-Bold': 700,
};

/** The fonts by the names that styles use. */
export const fontNames = Object.keys(faces);

const path = (name: string) => `./assets/fonts/${name}.ttf`;

/**
 * Adds the fonts to the builds for phones. Android needs the weight of each font, or it looks for a
 * bolder file. iOS reads names and weights from the files.
 */
export const fontPlugin: [string, object] = [
  'expo-font',
  {
    ios: { fonts: fontNames.map(path) },
    android: {
      fonts: Object.entries(faces).map(([fontFamily, weight]) => ({
        fontFamily,
        fontDefinitions: [{ path: path(fontFamily), weight }],
      })),
    },
  },
];
