/*
 * Renders a slide's description as pieces nested in one text, so they wrap together and inherit
 * the outer style unless their look changes it. Pieces after the first get a leading space, except
 * plain ones: "Veja", highlighted "rede" and plain "." become "Veja rede.". The text serves as the
 * key, so no two pieces of a slide may be equal.
 */
import { StyleSheet, Text } from 'react-native';
import { Box } from '@/components/Box';
import { theme } from '@/theme';
import type { Slide } from './slides';

export const DescriptionComponent = ({ slide }: { slide: Slide }) => (
  <Box animation="bounceIn" flexShrink={1} fullWidth={false}>
    <Text accessibilityLabel={slide.descriptionLabel} style={styles.text}>
      {slide.description.map(({ text, look }, position) => (
        <Text key={text} style={look && styles[look]}>
          {position > 0 && look !== 'plain' ? ` ${text}` : text}
        </Text>
      ))}
    </Text>
  </Box>
);

const { palette, typography } = theme;

const styles = StyleSheet.create({
  text: {
    maxWidth: 280,
    fontFamily: typography.fontFamilyBold,
    fontSize: 16,
    lineHeight: 26,
    color: '#6D6E71',
  },
  highlighted: { color: palette.primary.main },
  plain: { fontFamily: typography.fontFamilyRegular, color: typography.color },
});
