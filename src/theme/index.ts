export { getColor } from './getColor';
export type { ColorRole } from './palette';
export { ThemeProvider } from './ThemeProvider';
export { type Theme, theme, useTheme } from './theme';
