import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { ListInfoItem, type ListInfoItemProps } from './ListInfoItem';

/** A list of labels with their values. */
export const ListInfo = ({ data }: { data: readonly ListInfoItemProps[] }) => (
  <View style={styles.list}>
    {data.map((item, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: rows may have equal texts; their order is fixed
      <ListInfoItem key={position} {...item} />
    ))}
  </View>
);

const styles = StyleSheet.create({ list: { gap: theme.v2.space.lg } });
