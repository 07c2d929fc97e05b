import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { LiveMessage } from '@/components/LiveMessage';
import { VornaText, type VornaTextProps } from '@/components/VornaText';

export interface EmptyBlockProps {
  /** A small drawing, or an icon on an `IconTile`. */
  picture?: ReactNode;
  children: string;
  /** The colour of the text. Choose a darker one on coloured backgrounds. */
  tone?: VornaTextProps['tone'];
  action?: { label: string; onPress: () => void };
}

/** Shown in place of content if there is none: one sentence and one action. Screen readers say it. */
export const EmptyBlock = ({ picture, children, tone = 'quiet', action }: EmptyBlockProps) => (
  <LiveMessage spoken={children} accessibilityRole={undefined} style={styles.block}>
    {picture}
    <VornaText tone={tone} centred>
      {children}
    </VornaText>
    {action && <Button variant="secondary" label={action.label} onPress={action.onPress} />}
  </LiveMessage>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 16, paddingVertical: 32, paddingHorizontal: 16 },
});
