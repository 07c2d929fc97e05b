import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { ProgressBar } from './ProgressBar';

interface StepIndicatorProps {
  /** The current step, from 1. */
  step: number;
  of: number;
}

/** Says which step of a form the user is at. */
export const StepIndicator = ({ step, of }: StepIndicatorProps) => (
  <View style={styles.column}>
    <VornaText kind="secondary" tone="quiet">{`Passo ${step} de ${of}`}</VornaText>
    {/* Hidden from screen readers, because the text says the same. */}
    <View aria-hidden>
      <ProgressBar value={step / of} />
    </View>
  </View>
);

const styles = StyleSheet.create({ column: { gap: 8 } });
