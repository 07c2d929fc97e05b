export { getColor } from './getColor';
export { measures } from './measures';
export { type ColorRole, palette } from './palette';
export { ThemeProvider } from './ThemeProvider';
export { type Theme, theme, useTheme } from './theme';
export { font } from './typography';
export { border, v2 } from './v2';
