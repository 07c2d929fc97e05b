import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { VornaText, type VornaTextProps } from '@/components/VornaText';
import { useAnotherTry } from '@/services/status';
import { theme } from '@/theme';

type Props = {
  onRetry: () => void;
  /** The colour of the text. Choose a darker one on coloured backgrounds. */
  tone?: VornaTextProps['tone'];
  style?: StyleProp<ViewStyle>;
};

/** Says that the data shown beside it could not be updated and may be old. */
export const NotUpdated = ({ onRetry, tone = 'quiet', style }: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={useAnotherTry(onRetry)}
    hitSlop={16}
    style={({ pressed }) => [styles.note, pressed && styles.pressed, style]}
  >
    <VornaText kind="caption" tone={tone}>
      Não foi possível atualizar.
    </VornaText>
    <VornaText kind="caption" tone="link" style={styles.link}>
      Tentar novamente
    </VornaText>
  </Pressable>
);

const { space, font } = theme.v2;

const styles = StyleSheet.create({
  note: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.xxs, paddingVertical: space.xs },
  link: { fontFamily: font.family.medium },
  pressed: { opacity: 0.72 },
});
