import { buttons, checkbox, grid, navigator } from './controls';
import { space, spacing } from './measures';
import { palette } from './palette';
import { font, typography } from './typography';
import { v2 } from './v2';

const weighted = (fontFamily: string, fontWeight: '300' | '400' | '500') => ({
  fontFamily,
  fontWeight,
});

/** All colours, fonts and measures. Those of the new interface are under `v2`. */
export const theme = {
  // Tells the material library which version of its themes this theme follows.
  version: 2,
  isV3: false,
  dark: false,
  roundness: 4,
  borderRadius: 4,
  animation: { scale: 1 },
  colors: {
    primary: palette.primary.main,
    accent: palette.secondary.main,
    background: palette.background.default,
    error: palette.error.main,
    surface: palette.background.paper,
    text: palette.text.primary,
    onBackground: palette.text.primary,
    onSurface: palette.text.primary,
    disabled: palette.action.disabled,
    placeholder: 'rgba(0, 0, 0, 0.54)',
    backdrop: palette.background.backdrop,
    notification: palette.secondary.light,
  },
  fonts: {
    regular: weighted(font.family.regular, '400'),
    medium: weighted(font.family.medium, '500'),
    light: weighted(font.family.light, '300'),
    thin: weighted(font.family.light, '300'),
  },
  palette,
  typography,
  space,
  spacing,
  buttons,
  checkbox,
  navigator,
  grid,
  v2,
} as const;

export type Theme = typeof theme;

/** No screen uses this yet. Gives the theme, also outside of `ThemeProvider`. */
export const useTheme = (): Theme => theme;
