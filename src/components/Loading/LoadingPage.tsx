import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Loading } from './Loading';

/** The spinner alone, in the place of a screen or of its content. */
export const LoadingPage = () => (
  <View style={styles.page}>
    <Loading />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: theme.v2.palette.neutral.white },
});
