import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

const { primary, error, grey } = theme.palette;

interface TipRulesHelperProps {
  label: string;
  /** Whether the rule was checked. Before the form is filled in, no result is shown. */
  showRuleIndicator?: boolean;
  ruleSuccess?: boolean;
  accessibilityLabel?: string;
}

/** Shows one rule for a password and whether the typed password meets it. For the old interface. */
export const TipRulesHelper = ({
  label,
  showRuleIndicator = false,
  ruleSuccess = false,
  accessibilityLabel = label,
}: TipRulesHelperProps) => (
  <View style={styles.rule} accessible accessibilityLabel={accessibilityLabel}>
    <View style={styles.mark}>
      {!showRuleIndicator && <View style={styles.square} />}
      {showRuleIndicator && ruleSuccess && <Check size={14} color={primary.main} />}
      {showRuleIndicator && !ruleSuccess && <X size={14} color={error.dark} />}
    </View>
    <TheText
      variant="body2"
      style={{
        color: showRuleIndicator ? (ruleSuccess ? primary.main : error.dark) : grey.dark,
      }}
    >
      {label}
    </TheText>
  </View>
);

const styles = StyleSheet.create({
  rule: { flexDirection: 'row', alignItems: 'center', gap: 15, paddingRight: 24 },
  mark: { width: 14, height: 14 },
  square: { flex: 1, backgroundColor: '#688293' },
});
