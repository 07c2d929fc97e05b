import { View, type ViewProps } from 'react-native';
import { useAnnouncement } from './useAnnouncement';

interface LiveMessageProps extends ViewProps {
  /** The text that screen readers say when the message appears or changes. */
  spoken?: string;
}

/** A message that screen readers say as soon as it appears, wherever their focus is. */
export const LiveMessage = ({ spoken, ...view }: LiveMessageProps) => {
  useAnnouncement(spoken);
  return <View accessibilityRole="alert" accessibilityLiveRegion="polite" {...view} />;
};
