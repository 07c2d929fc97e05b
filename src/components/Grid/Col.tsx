import { View, type ViewProps, type ViewStyle } from 'react-native';
import { theme } from '@/theme';

interface ColProps extends ViewProps {
  /** The width in twelfths of the row. */
  xs?: number;
  /** Where the content is placed in the column. */
  justify?: ViewStyle['justifyContent'];
}

const { gridSize } = theme.grid;

/** A column of the old interface's grid. */
export const Col = ({ xs = gridSize, justify, style, ...view }: ColProps) => (
  <View
    {...view}
    style={[{ width: `${(xs / gridSize) * 100}%`, justifyContent: justify }, style]}
  />
);
