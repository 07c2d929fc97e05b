/*
 * Lays out an icon tile, a title, a text and an optional button in one centred, scrollable column.
 * ErrorReturn, SearchNotFound and the empty case of TabBenefits all use it, so a change of the
 * layout shows in each of them.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { IconTile } from '@/components/icons';
import { ScreenScroll } from '@/components/Screen';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

interface TabMessageProps {
  icon: ReactNode;
  title: string;
  text: string;
  /**
   * Without an action no button is drawn. Its two fields are spread into Button, so their names
   * must match Button's props.
   */
  action?: { label: string; onPress: () => void };
}

/** A message in place of a tab's list. */
export const TabMessage = ({ icon, title, text, action }: TabMessageProps) => (
  <ScreenScroll
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={styles.column}
  >
    <IconTile size={64} color={theme.v2.palette.neutral[50]}>
      {icon}
    </IconTile>
    <VornaText kind="strong" centred>
      {title}
    </VornaText>
    <VornaText kind="secondary" tone="quiet" centred>
      {text}
    </VornaText>
    {action && <Button {...action} />}
  </ScreenScroll>
);

const { space } = theme.v2;

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: space.sm, padding: space.lg },
});
