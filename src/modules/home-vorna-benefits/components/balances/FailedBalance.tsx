import CloudOff from 'lucide-react-native/icons/cloud-off';
import { Pressable, StyleSheet, View } from 'react-native';
import { LiveMessage } from '@/components/LiveMessage';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette, border, font, space } = theme.v2;

/** Stands in the place of a balance that could not be loaded, and takes no more room than one. */
export const FailedBalance = ({ text, onRetry }: { text: string; onRetry: () => void }) => (
  <LiveMessage spoken={text}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${text} Tentar novamente`}
      onPress={onRetry}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.icon}>
        <CloudOff size={24} color={palette.neutral[700]} />
      </View>
      <View style={styles.texts}>
        <VornaText kind="secondary" tone="quiet">
          {text}
        </VornaText>
        <VornaText tone="link" style={styles.retry}>
          Tentar novamente
        </VornaText>
      </View>
    </Pressable>
  </LiveMessage>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    minHeight: 72,
    paddingVertical: space.sm,
  },
  icon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: border.radius.sm,
    backgroundColor: palette.neutral[100],
  },
  texts: { flex: 1 },
  retry: { fontFamily: font.family.medium },
  pressed: { opacity: 0.72 },
});
