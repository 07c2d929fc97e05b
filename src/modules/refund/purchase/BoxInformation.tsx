import { memo } from 'react';
import { View } from 'react-native';
import { TheText } from '@/components/TheText';

interface BoxInformationProps {
  label?: string;
  value?: string | null;
  /** Shows the value in large letters. */
  header?: boolean;
  /** Makes it as wide as the others in its row. */
  flex?: boolean;
}

/** A caption and its value, in white. */
export const BoxInformation = memo(function BoxInformation({
  label = '',
  value,
  header = false,
  flex = false,
}: BoxInformationProps) {
  return (
    <View accessible style={flex && { flex: 1 }}>
      <TheText variant="body2" color="white">
        {label}
      </TheText>
      <TheText variant={header ? 'h3' : 'body1'} color="white" testID="BoxInformation-value">
        {value || '---'}
      </TheText>
    </View>
  );
});
