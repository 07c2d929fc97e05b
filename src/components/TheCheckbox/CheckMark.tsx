/*
 * Draws a check box as vector graphics: a rounded outline that, when checked, is filled with the
 * same colour and gets a tick. It keeps no state and handles no presses, so the caller decides
 * both.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

interface CheckMarkProps {
  checked: boolean;
  color: string;
  /**
   * The tick's colour, used only while `checked` is true.
   */
  markColor: string;
}

/** The square of a check box, with or without its tick. */
export const CheckMark = ({ checked, color, markColor }: CheckMarkProps) => (
  <View style={styles.area}>
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
      <Rect
        x={4}
        y={4}
        width={16}
        height={16}
        rx={3}
        stroke={color}
        strokeWidth={2}
        fill={checked ? color : 'none'}
      />
      {checked && (
        <Path
          d="m8 12.250 2.750 2.750L16 9.500"
          stroke={markColor}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </Svg>
  </View>
);

/**
 * Centres the drawing of 24 in a square of 40, which leaves 8 on each side.
 */
const styles = StyleSheet.create({
  area: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
