import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

const { primary, error, grey } = theme.palette;

interface TipRulesHelperProps {
  label: string;
  /** Whether there is something to judge yet. */
  showRuleIndicator?: boolean;
  ruleSuccess?: boolean;
  accessibilityLabel?: string;
}

/** One rule of the old interface's password forms, and whether it is met. */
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
