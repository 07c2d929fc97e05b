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

const path = (name: string) => `./assets/fonts/${name}.ttf`;

/**
 * How the phone's build registers the fonts. Android needs the weight of each, or it looks for a
 * bolder file; iOS takes names and weights from the files.
 */
export const fontPlugin: [string, object] = [
  'expo-font',
  {
    ios: { fonts: Object.keys(faces).map(path) },
    android: {
      fonts: Object.entries(faces).map(([fontFamily, weight]) => ({
        fontFamily,
        fontDefinitions: [{ path: path(fontFamily), weight }],
      })),
    },
  },
];
