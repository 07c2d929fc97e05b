import { View, type ViewProps } from 'react-native';

/** Nothing in this view can be pressed, or be reached by the keyboard or a screen reader. */
export const Inert = (view: ViewProps) => (
  <View aria-hidden pointerEvents="none" {...forBrowsers} {...view} />
);

const forBrowsers = { inert: true };
