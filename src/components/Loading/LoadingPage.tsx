import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Loading } from './Loading';

/** A spinner in the middle, in place of a screen or its content. */
export const LoadingPage = () => (
  <View style={styles.page}>
    <Loading />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: theme.v2.palette.neutral.white },
});
