import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { ListInfoItem, type ListInfoItemProps } from './ListInfoItem';

/** Labels with their values, one below the other. */
export const ListInfo = ({ data }: { data: readonly ListInfoItemProps[] }) => (
  <View style={styles.list}>
    {data.map((item, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two may say the same, and none of them moves
      <ListInfoItem key={position} {...item} />
    ))}
  </View>
);

const styles = StyleSheet.create({ list: { gap: theme.v2.space.lg } });
