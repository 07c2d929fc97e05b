/*
 * Lays out a centred title with an optional icon, subtitle and spinner. Title and subtitle are
 * also joined into one text for the live message, so that they are spoken together.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StatusBar, StyleSheet } from 'react-native';
import { IconTile } from '@/components/icons';
import { LiveMessage } from '@/components/LiveMessage';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette, space } = theme.v2;

/**
 * The top padding is mt times 8, so the default of 25 gives 200 and a value of 12 gives 96.
 */
type MessageAboutPrescriptionProps = {
  title: string;
  /**
   * If missing or empty, it is filtered out before the join, so the spoken text is the title
   * alone, without a trailing full stop and space.
   */
  subTitle?: string;
  icon?: ReactNode;
  /** The space above the message, in steps of 8. */
  mt?: number;
  /** Shows a spinner. */
  isBusy?: boolean;
};

/** A message about prescriptions that fills the page. */
export const MessageAboutPrescription = ({
  title,
  subTitle,
  icon,
  mt = 25,
  isBusy = false,
}: MessageAboutPrescriptionProps) => (
  <LiveMessage
    spoken={[title, subTitle].filter(Boolean).join('. ')}
    style={[styles.page, { paddingTop: mt * 8 }]}
  >
    <StatusBar translucent barStyle="dark-content" backgroundColor="transparent" />
    {icon && <IconTile color={palette.terciaryBrand[100]}>{icon}</IconTile>}
    <VornaText kind="title" centred style={styles.title}>
      {title}
    </VornaText>
    {subTitle && (
      <VornaText tone="quiet" centred>
        {subTitle}
      </VornaText>
    )}
    {isBusy && <ActivityIndicator color={palette.primaryVorna.key} style={styles.spinner} />}
  </LiveMessage>
);

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    gap: space.md,
    paddingHorizontal: space.lg,
    paddingBottom: space.lg,
    backgroundColor: palette.neutral.white,
  },
  title: { fontSize: 24, lineHeight: 30 },
  spinner: { marginTop: space.xs },
});
