import CircleCheck from 'lucide-react-native/icons/circle-check';
import X from 'lucide-react-native/icons/x';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { tone, space } = theme.v2;

interface TipRulesHelperProps {
  label?: string;
  /** Whether there is something to judge yet. */
  showRuleIndicator?: boolean;
  ruleSuccess?: boolean;
  /** In place of the label and whether it is met. */
  accessibilityLabel?: string;
}

/** One rule of a password, and whether it is met. */
export const TipRulesHelper = memo(function Rule({
  label = '',
  showRuleIndicator = false,
  ruleSuccess = false,
  accessibilityLabel,
}: TipRulesHelperProps) {
  const state = showRuleIndicator ? (ruleSuccess ? 'success' : 'failure') : 'quiet';
  return (
    <View
      style={styles.rule}
      accessible
      accessibilityLabel={accessibilityLabel ?? `${label}${spoken[state]}`}
    >
      <View style={styles.mark}>
        {state === 'quiet' && (
          <VornaText kind="secondary" tone="quiet">
            -
          </VornaText>
        )}
        {state === 'success' && <CircleCheck size={16} color={tone.success} />}
        {state === 'failure' && <X size={16} color={tone.failure} />}
      </View>
      <VornaText kind="secondary" tone={state} style={styles.label}>
        {label}
      </VornaText>
    </View>
  );
});

const spoken = { quiet: '', success: ': tudo certo', failure: ': não use' } as const;

const styles = StyleSheet.create({
  rule: { flexDirection: 'row', gap: space.xs },
  mark: { width: 16, height: 20, alignItems: 'center', justifyContent: 'center' },
  label: { flex: 1 },
});
