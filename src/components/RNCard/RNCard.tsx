/*
 * Wraps the Paper library's card so that it fills its parent's width and clips content at its
 * edges.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Card } from 'react-native-paper';

interface RNCardProps extends PropsWithChildren {
  /** How strong the card's shadow is. */
  raised?: 0 | 1 | 2 | 3 | 4 | 5;
  /**
   * Applied after the card's own style, so it can replace the width and the clipping.
   */
  style?: StyleProp<ViewStyle>;
}

/** The background of a card. */
export const RNCard = ({ raised, style, children }: RNCardProps) => (
  <Card testID="componentUICardNative" elevation={raised} style={[styles.card, style]}>
    {children}
  </Card>
);

const styles = StyleSheet.create({ card: { width: '100%', overflow: 'hidden' } });
