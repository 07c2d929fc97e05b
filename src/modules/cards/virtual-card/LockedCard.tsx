/*
 * Lays a large lock over a half transparent card face. The lock is a sibling of the faded view,
 * not its child, so it keeps its full strength.
 */
import Lock from 'lucide-react-native/icons/lock';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { VirtualCard } from './VirtualCard';

/** Shown in place of the number of a blocked card. */
export const LockedCard = () => (
  <View style={styles.cover}>
    <View style={styles.card}>
      <VirtualCard />
    </View>
    <View style={styles.lock}>
      <Lock size={64} color={theme.palette.grey.dark} />
    </View>
  </View>
);

/**
 * The card spans 10 to 140 from the top, and the 64 high lock 40 to 104, so the lock sits about in
 * the middle.
 */
const styles = StyleSheet.create({
  cover: { flex: 1, paddingHorizontal: 8, backgroundColor: theme.palette.common.white },
  card: { marginTop: 10, opacity: 0.5 },
  lock: { position: 'absolute', top: 40, left: 0, right: 0, alignItems: 'center' },
});
