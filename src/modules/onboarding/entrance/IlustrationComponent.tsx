/*
 * Shows a slide's picture, with its title above when it has one. The picture is exposed to screen
 * readers under its own label.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { theme } from '@/theme';
import type { Slide } from './slides';

export const IlustrationComponent = ({ slide }: { slide: Slide }) => (
  <View style={styles.area}>
    {slide.title && (
      <Text accessibilityRole="header" accessibilityLabel={slide.title} style={styles.title}>
        {slide.title}
      </Text>
    )}
    <Image
      accessible
      accessibilityLabel={slide.imageAccessLabel}
      source={slide.image}
      resizeMode="contain"
      style={styles.picture}
    />
  </View>
);

/**
 * The picture is the only child with flex, so it takes the height that the title leaves; minHeight
 * 0 lets it shrink, and "contain" keeps it uncropped.
 */
const styles = StyleSheet.create({
  area: { flex: 3, alignItems: 'center', justifyContent: 'center' },
  title: {
    maxWidth: 400,
    paddingTop: 24,
    paddingHorizontal: 20,
    fontFamily: theme.typography.fontFamilyBold,
    fontSize: 20,
    lineHeight: 28,
    color: theme.palette.primary.main,
    textAlign: 'center',
  },
  picture: { flex: 6, width: '100%', minHeight: 0 },
});
