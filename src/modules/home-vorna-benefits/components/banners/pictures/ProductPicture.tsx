/*
 * Sets the illustration into a dark banner without a second text.
 */
import { StyleSheet, View } from 'react-native';
import { VornaWoman } from '@/components/illustrations';
import { theme } from '@/theme';
import { BannerPicture } from './BannerPicture';

/** A woman shows her card and the app. */
export const ProductPicture = () => (
  <BannerPicture
    isDark
    ground={theme.v2.palette.primaryVorna.key}
    title="Um cartão, todos os benefícios"
  >
    <View style={styles.woman}>
      <VornaWoman width={132} height={171} />
    </View>
  </BannerPicture>
);

/**
 * Pinned to the top, so that a banner lower than the illustration's 171 cuts off its lower end,
 * not its upper one.
 */
const styles = StyleSheet.create({ woman: { position: 'absolute', top: 0, left: 0 } });
