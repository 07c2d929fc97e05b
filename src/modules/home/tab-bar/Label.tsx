import { TheText } from '@/components/TheText';

interface LabelProps {
  label: string;
  hasFocus: boolean;
  accessibilityLabel?: string;
}

/** The name of a tab. Its size is limited, because the bar has little room. */
export const Label = ({ label, hasFocus, accessibilityLabel = label }: LabelProps) => (
  <TheText
    variant="body2"
    color={hasFocus ? 'primary' : 'darkgrey'}
    numberOfLines={1}
    maxFontSizeMultiplier={1.2}
    accessibilityLabel={accessibilityLabel}
    style={{ lineHeight: 20, flexShrink: 0 }}
  >
    {label}
  </TheText>
);
