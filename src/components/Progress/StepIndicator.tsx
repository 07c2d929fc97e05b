import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { ProgressBar } from './ProgressBar';

interface StepIndicatorProps {
  /** From 1. */
  step: number;
  of: number;
}

/** Where one is in a form of several steps. */
export const StepIndicator = ({ step, of }: StepIndicatorProps) => (
  <View style={styles.column}>
    <VornaText kind="secondary" tone="quiet">{`Passo ${step} de ${of}`}</VornaText>
    {/* The text has said it. */}
    <View aria-hidden>
      <ProgressBar value={step / of} />
    </View>
  </View>
);

const styles = StyleSheet.create({ column: { gap: 8 } });
