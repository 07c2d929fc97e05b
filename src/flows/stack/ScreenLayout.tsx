import { type PropsWithChildren, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';

/** Shows an empty screen while parts of it are loaded by `lazy`. */
export const ScreenLayout = ({ children }: PropsWithChildren) => (
  <Suspense fallback={<View style={styles.blank} />}>{children}</Suspense>
);

const styles = StyleSheet.create({
  blank: { flex: 1, backgroundColor: theme.v2.palette.neutral.white },
});
