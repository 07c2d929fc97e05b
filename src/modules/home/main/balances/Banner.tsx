/*
 * Shows the company's picture in a card, or a grey shape of the same size while `isLoading` is
 * true.
 */
import { memo } from 'react';
import { Image, StyleSheet } from 'react-native';
import { RNCard } from '@/components/RNCard';
import { Bone, SkeletonGroup } from '@/components/Skeleton';
import { theme } from '@/theme';

interface BannerProps {
  isLoading?: boolean;
  uri?: string;
}

/** The banner of the company. */
export const Banner = memo(function Banner({ isLoading = false, uri = '' }: BannerProps) {
  return (
    <RNCard raised={0} style={styles.card}>
      {isLoading ? (
        <SkeletonGroup>
          <Bone style={styles.picture} />
        </SkeletonGroup>
      ) : (
        <Image source={{ uri }} resizeMode="cover" style={styles.picture} />
      )}
    </RNCard>
  );
});

/**
 * The card and the picture share the height of 120, so nothing below moves when the picture takes
 * the place of the grey shape. The card's own colour shows until the picture is drawn.
 */
const styles = StyleSheet.create({
  card: { height: 120, backgroundColor: theme.palette.primary.main },
  picture: { width: '100%', height: 120, borderRadius: 4 },
});
