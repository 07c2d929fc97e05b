import type { ComponentType, ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  type PressableProps,
  StyleSheet,
  View,
} from 'react-native';
import { lyingCard, uprightCard } from './cardSizes';

/** Wallet cards are shown upright, pharmacy cards lying. */
export type CardType = 'vorna' | 'pharmacy';

export interface CardImageProps extends Omit<PressableProps, 'children' | 'style'> {
  type?: CardType;
  /** A picture, or a drawing such as those in the folder `pictures`. */
  imageProps?: { source: ComponentType | ImageSourcePropType };
  /** Texts on the card. Screen readers read them separately. */
  children?: ReactNode;
}

/** A picture of the plastic card. Nothing else in the app has a shadow. */
export const CardImage = ({
  type = 'vorna',
  imageProps,
  children,
  ...touchable
}: CardImageProps) => {
  const shape = type === 'vorna' ? uprightCard : lyingCard;
  return (
    <View style={[styles.card, shape, imageProps && styles.shadow]}>
      <Pressable
        accessibilityRole="image"
        accessibilityLabel="Cartão"
        {...touchable}
        style={[styles.picture, { borderRadius: shape.borderRadius }]}
      >
        {imageProps && <Picture {...imageProps} />}
      </Pressable>
      {children}
    </View>
  );
};

const Picture = ({ source: Source }: NonNullable<CardImageProps['imageProps']>) =>
  typeof Source === 'function' ? (
    <Source />
  ) : (
    <Image source={Source} resizeMode="cover" style={styles.photo} />
  );

const styles = StyleSheet.create({
  card: { alignSelf: 'center' },
  photo: { width: '100%', height: '100%' },
  picture: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  // Keeps the next element away from the shadow.
  shadow: {
    marginBottom: 8,
    boxShadow: '0 2px 4px rgba(0, 32, 30, 0.20), 0 20px 36px -8px rgba(0, 32, 30, 0.40)',
  },
});
