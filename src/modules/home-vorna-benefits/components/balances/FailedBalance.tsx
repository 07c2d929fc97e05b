/*
 * Shows a message and makes the whole row a button for another try. BenefitsBalanceList uses it
 * only when a load has failed and there are no older balances to show. The press handler comes
 * from a hook called directly in the render, so that call must not be put behind a condition.
 */
import CloudOff from 'lucide-react-native/icons/cloud-off';
import { Pressable, StyleSheet, View } from 'react-native';
import { IconTile } from '@/components/icons';
import { LiveMessage } from '@/components/LiveMessage';
import { VornaText } from '@/components/VornaText';
import { useAnotherTry } from '@/services/status';
import { theme } from '@/theme';

const { palette, border, font, space } = theme.v2;

/** Shown in place of a balance that could not be loaded. It has the same size. */
export const FailedBalance = ({ text, onRetry }: { text: string; onRetry: () => void }) => (
  <LiveMessage spoken={text}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${text} Tentar novamente`}
      onPress={useAnotherTry(onRetry)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <IconTile size={40} radius={border.radius.sm} color={palette.neutral[100]}>
        <CloudOff size={24} color={palette.neutral[700]} />
      </IconTile>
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

/**
 * Row height, gap and padding repeat those of BenefitBalanceItem, so a change there is needed here
 * too.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    minHeight: 72,
    paddingVertical: space.sm,
  },
  texts: { flex: 1 },
  retry: { fontFamily: font.family.medium },
  pressed: { opacity: 0.72 },
});
