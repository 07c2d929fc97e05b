import { View } from 'react-native';
import { Circle, Svg } from 'react-native-svg';
import { theme } from '@/theme';

/** Shown in place of a hidden amount. */
export const HiddenBalance = () => (
  <View
    accessibilityRole="image"
    accessibilityLabel="Saldo oculto"
    accessibilityHint="Clique no ícone de olho no início da lista para mostrar o saldo"
  >
    <Svg width={30} height={19} viewBox="0 0 30 19">
      {[3, 11, 19, 27].map((x) => (
        <Circle key={x} cx={x} cy={9.5} r={2.5} fill={theme.v2.palette.neutral[900]} />
      ))}
    </Svg>
  </View>
);
