/*
 * Lays out an icon, a title and a text in the centre of a page, with one button in the footer. The
 * onboarding and success screens supply the content and the action, so a change here shows in
 * both. It holds no state.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import type { HeaderProps } from '@/components/Header';
import { IconTile } from '@/components/icons';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

interface InvitationMessageProps {
  header: HeaderProps;
  /**
   * Goes inside an IconTile with a fixed colour; the caller chooses the icon's size and its own
   * colour.
   */
  icon: ReactNode;
  title: string;
  /**
   * Shown and spoken as the same string. Line breaks are allowed, as in the onboarding text.
   */
  text: string;
  buttonLabel: string;
  onPress: () => void;
}

/** The layout of the pages before and after the invitation's form. */
export const InvitationMessage = ({
  header,
  icon,
  title,
  text,
  buttonLabel,
  onPress,
}: InvitationMessageProps) => (
  <Page
    header={header}
    contentStyle={styles.content}
    footer={<Button label={buttonLabel} size="lg" fullWidth onPress={onPress} />}
  >
    <IconTile color={palette.neutral[50]}>{icon}</IconTile>
    <VornaText kind="title" centred accessibilityLabel={title} accessibilityHint={title}>
      {title}
    </VornaText>
    <VornaText tone="quiet" centred accessibilityLabel={text} accessibilityHint={text}>
      {text}
    </VornaText>
  </Page>
);

const { palette, space } = theme.v2;

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', gap: space.md },
});
