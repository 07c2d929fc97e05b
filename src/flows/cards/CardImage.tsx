import type { ComponentType, ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { lyingCard, useUprightCard } from './cardSizes';

/** The wallet's cards stand upright, the pharmacy benefit's lie. */
export type CardType = 'vorna' | 'pharmacy';

export interface CardImageProps extends Omit<PressableProps, 'children' | 'style'> {
  type?: CardType;
  /** The drawing, one of the pictures beside this file. */
  imageProps?: { source: ComponentType };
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
  const upright = useUprightCard();
  const shape = type === 'vorna' ? upright.style : lyingCard;
  const Picture = imageProps?.source;
  return (
    <View style={[styles.card, shape, Picture && styles.shadow]}>
      <Pressable
        accessibilityRole="image"
        accessibilityLabel="Cartão"
        {...touchable}
        style={[styles.picture, { borderRadius: shape.borderRadius }]}
      >
        {Picture && <Picture />}
      </Pressable>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { alignSelf: 'center' },
  picture: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  // What comes next stands clear of the shadow.
  shadow: {
    marginBottom: 8,
    boxShadow: '0 2px 4px rgba(0, 32, 30, 0.20), 0 20px 36px -8px rgba(0, 32, 30, 0.40)',
  },
});
