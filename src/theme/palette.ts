/** The colours of the old interface by their roles. Roles that components take as a name have a `main`. */
export const palette = {
  type: 'light',
  common: { black: '#000000', white: '#FFFFFF' },
  default: { main: '#082E48' },
  primary: { light: '#A1C0C1', main: '#005357', dark: '#003B3E', contrastText: '#FFFFFF' },
  secondary: {
    light: 'rgba(0, 178, 255, 0.2)',
    main: '#00B2FF',
    dark: '#0091D0',
    contrastText: '#FFFFFF',
  },
  error: { light: '#FB9085', main: '#E94130', dark: '#C02414', contrastText: '#FFFFFF' },
  warning: { light: '#EFCB0D', main: '#FFA31A', dark: '#FFA41B', contrastText: '#FFFFFF' },
  success: { light: '#99E299', main: '#8BC34A', dark: '#0BB40B', contrastText: '#FFFFFF' },
  accent: {
    light: 'rgba(132, 130, 240, 0.2)',
    main: '#8482F0',
    dark: '#2D2AE8',
    contrastText: '#FFFFFF',
  },
  grey: {
    soft: '#f4f4f6',
    lighter: '#FAFAFA',
    light: '#dbdfe2',
    main: '#B6C9D7',
    medium: '#9AA3B7',
    dark: '#5D6882',
    darkest: '#2F3D5F',
    contrastText: '#688293',
    lightGrey: '#B3CCDD',
  },
  white: { opaque: '#FFFFFF99', main: '#FFFFFF' },
  text: { primary: '#688293', secondary: '#082E48', disabled: '#B9CBD7', hint: '#6F94AD' },
  background: {
    paper: '#FFFFFF',
    default: '#FAFAFA',
    greyLight: '#EFEFEF',
    backdrop: 'rgba(0, 0, 0, 0.4)',
  },
  custom: { yellowPeach: '#FDEAAB', blueBlizzard: '#B1E8ED', lightGreen: '#73C53F' },
  action: {
    active: 'rgba(0, 0, 0, 0.54)',
    hover: 'rgba(0, 0, 0, 0.08)',
    hoverOpacity: 0.08,
    selected: 'rgba(0, 0, 0, 0.14)',
    disabled: 'rgba(0, 0, 0, 0.26)',
    disabledBackground: 'rgba(0, 0, 0, 0.12)',
  },
} as const;

/** The roles whose key colour is `palette[role].main`. */
export type ColorRole =
  | 'default'
  | 'primary'
  | 'secondary'
  | 'error'
  | 'warning'
  | 'success'
  | 'accent'
  | 'grey'
  | 'white';
