import { View, type ViewProps } from 'react-native';
import { useAnnouncement } from './useAnnouncement';

interface LiveMessageProps extends ViewProps {
  /** What the screen reader says when the message appears or changes. */
  spoken?: string;
}

/** Shows a message that is read out as it appears, wherever the screen reader is. */
export const LiveMessage = ({ spoken, ...view }: LiveMessageProps) => {
  useAnnouncement(spoken);
  return <View accessibilityRole="alert" accessibilityLiveRegion="polite" {...view} />;
};
