import { theme } from '@/theme';

const { error, grey } = theme.palette;

/** The common look of the text fields of a request. Wrong fields are completely red. */
export const fieldLook = (isWrong = false) => {
  const color = isWrong ? error.main : grey.darkest;
  return {
    variant: 'outlined',
    autoCorrect: false,
    autocomplete: 'off',
    // The default colour is too light to be read.
    placeholderFontColor: grey.dark,
    textFontColor: color,
    underlineColorFocus: color,
  } as const;
};

/** The same for a `FormField`, which also complains of what was read or stored before. */
export const formFieldLook = {
  ...fieldLook(),
  wrongTextColor: error.main,
  judgesInitial: true,
} as const;
