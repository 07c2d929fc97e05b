import { TheText } from '@/components/TheText';

/** The heading of a part of a form. */
export const SectionHeader = ({ label }: { label: string }) => (
  <TheText weight="medium" color="textSecondary" accessibilityRole="header">
    {label}
  </TheText>
);
