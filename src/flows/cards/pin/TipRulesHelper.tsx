import CircleCheck from 'lucide-react-native/icons/circle-check';
import X from 'lucide-react-native/icons/x';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { tone, space } = theme.v2;

interface TipRulesHelperProps {
  label?: string;
  /** Whether the rule was checked. Before the form is filled in, no result is shown. */
  showRuleIndicator?: boolean;
  ruleSuccess?: boolean;
  /** Read by screen readers in place of the label and the result. */
  accessibilityLabel?: string;
}

/** Shows one rule for a password or PIN, and whether the typed value meets it. */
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
