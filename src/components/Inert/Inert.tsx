import { View, type ViewProps } from 'react-native';

/** A view whose content can't be pressed, and is ignored by the keyboard and screen readers. */
export const Inert = (view: ViewProps) => (
  <View aria-hidden pointerEvents="none" {...forBrowsers} {...view} />
);

const forBrowsers = { inert: true };
