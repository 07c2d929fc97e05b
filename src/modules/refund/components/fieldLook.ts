import { theme } from '@/theme';

const { error, grey } = theme.palette;

/** What the text fields of a request have in common. A wrong one is red as a whole. */
export const fieldLook = (isWrong = false) => {
  const color = isWrong ? error.main : grey.darkest;
  return {
    variant: 'outlined',
    autoCorrect: false,
    autocomplete: 'off',
    // The field's own colour for it is too pale to be read.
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
