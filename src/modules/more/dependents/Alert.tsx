/*
 * Draws a message beside an icon in a tinted box. The component takes the icon and the colour
 * scale from the `looks` table, so a new kind of alert needs only a new entry there.
 */
import Info from 'lucide-react-native/icons/info';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

interface AlertProps {
  message: string;
  /**
   * Derived from the table, so a type without an entry in `looks` doesn't compile.
   */
  type: keyof typeof looks;
}

/** A message in a coloured box. The colour depends on the type. */
export const Alert = ({ message, type }: AlertProps) => {
  const { Icon, scale } = looks[type];
  return (
    <View style={[styles.box, { backgroundColor: scale[0] }]}>
      <Icon size={24} color={scale[700]} />
      <VornaText
        kind="secondary"
        accessibilityLabel={message}
        style={[styles.message, { color: scale[700] }]}
      >
        {message}
      </VornaText>
    </View>
  );
};

const { palette, border, space } = theme.v2;

/**
 * Step 0 of a scale fills the box and step 700 colours the icon and the text, so a scale added
 * here needs both.
 */
const looks = {
  info: { Icon: Info, scale: palette.supportInfo },
  warning: { Icon: TriangleAlert, scale: palette.supportWarning },
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: space.sm,
    padding: space.md,
    borderRadius: border.radius.sm,
  },
  message: { flex: 1 },
});
