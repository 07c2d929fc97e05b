import { StyleSheet, Text, View } from 'react-native';
import { useAnnouncement } from './useAnnouncement';

/**
 * Lets screen readers say a text that nobody sees. Keep it mounted, also without a text: Android and
 * browsers only say what changes in a live region.
 */
export const SpokenText = ({ text }: { text: string | undefined }) => {
  useAnnouncement(text);
  return (
    <View accessibilityLiveRegion="polite" style={styles.unseen}>
      {text && <Text style={styles.clear}>{text}</Text>}
    </View>
  );
};

const styles = StyleSheet.create({
  // Screen readers skip views without a size.
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
  clear: { color: 'transparent' },
});
