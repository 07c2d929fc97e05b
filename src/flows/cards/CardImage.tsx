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

/** The wallet's cards stand upright, the pharmacy benefit's lie. */
export type CardType = 'vorna' | 'pharmacy';

export interface CardImageProps extends Omit<PressableProps, 'children' | 'style'> {
  type?: CardType;
  /** A picture, or a drawing such as those beside this file. */
  imageProps?: { source: ComponentType | ImageSourcePropType };
  /** What is printed on the card, and read by itself. */
  children?: ReactNode;
}

/** The card as one holds it: the one thing in the app that casts a shadow. */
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
  // What comes next stands clear of the shadow.
  shadow: {
    marginBottom: 8,
    boxShadow: '0 2px 4px rgba(0, 32, 30, 0.20), 0 20px 36px -8px rgba(0, 32, 30, 0.40)',
  },
});
