import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { theme } from '@/theme';

interface SpecimenProps {
  /** The name of the component and its state. */
  name: string;
  children: ReactNode;
  /** A fixed height, for components that fill their parent. */
  height?: number;
  background?: string;
  /** Leaves out the padding around the component. */
  flush?: boolean;
}

/** Shows a component in one of its states, with its name above it. */
export const Specimen = ({ name, children, height, background, flush }: SpecimenProps) => (
  <View style={styles.specimen}>
    <Text style={styles.name}>{name}</Text>
    <View
      style={[
        styles.stage,
        !flush && styles.padded,
        { height, backgroundColor: background ?? palette.neutral.white },
      ]}
    >
      {children}
    </View>
  </View>
);

const { palette, font, border } = theme.v2;

const styles = StyleSheet.create({
  specimen: { gap: 8 },
  name: {
    fontFamily: font.family.medium,
    fontSize: font.size.bodyXs,
    lineHeight: 16,
    color: palette.neutral[600],
  },
  stage: {
    overflow: 'hidden',
    borderWidth: border.width.hairline,
    borderColor: palette.neutral[100],
    borderRadius: border.radius.xs,
  },
  padded: { padding: 16, gap: 12 },
});
