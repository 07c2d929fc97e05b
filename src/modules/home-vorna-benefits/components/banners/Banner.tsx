/*
 * Draws one banner picture, or a skeleton of the same height while loading.
 */
import { StyleSheet, View } from 'react-native';
import { CardSkeleton } from '@/components/Skeleton';
import { theme } from '@/theme';
import type { BannerEntry } from './useBanners';

type Props = Pick<BannerEntry, 'source' | 'borderColor'> & { isLoading: boolean };

/**
 * Without a borderColor no border is drawn.
 */
export const Banner = ({ source: Picture, borderColor, isLoading }: Props) =>
  isLoading ? (
    <CardSkeleton height={HEIGHT} />
  ) : (
    <View style={[styles.card, borderColor !== undefined && { borderWidth: 1, borderColor }]}>
      <Picture />
    </View>
  );

/**
 * Must stand above the styles, which read it as soon as the module loads.
 */
const HEIGHT = 120;

const styles = StyleSheet.create({
  card: { height: HEIGHT, borderRadius: theme.v2.border.radius.md, overflow: 'hidden' },
});
