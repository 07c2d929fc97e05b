/*
 * Draws the messages that take the place of a screen's content when its query fails, is forbidden
 * or finds nothing. The first two share one layout with a picture, a text and an optional button,
 * while the empty result has its own with a live message. `processQuery` chooses among them by the
 * error's status code and supplies the callback for the retry button.
 */
import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { Box } from '@/components/Box';
import { GuyWithThumb, NotFound } from '@/components/illustrations';
import { LiveMessage } from '@/components/LiveMessage';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { useAnotherTry } from '@/services/status';

/**
 * A mounted `StatusBar` overrides those mounted before it, so the bar is hidden only as long as a
 * message is on the screen.
 */
const HiddenStatusBar = () => <StatusBar hidden backgroundColor="#FFFFFF" barStyle="default" />;

/** Shown if a query failed, with a button that runs it again. */
export const LoadingError = ({ onRetry }: { onRetry?: () => void }) => (
  <Template
    text="Erro a carregar. Clique em tentar novamente."
    button={
      <TheButton color="primary" size="medium" fullWidth onPress={useAnotherTry(() => onRetry?.())}>
        Recarregar
      </TheButton>
    }
  />
);

/** Shown if the user has no right to see the data. */
export const NoAccessError = () => <Template text="Você não tem acesso para essa área." />;

/**
 * This constant may stand below the components that use it, because they read it only when they
 * render.
 */
const Template = ({ text, button }: { text: string; button?: ReactNode }) => (
  <Box p={2} display="flex">
    <HiddenStatusBar />
    <Box display="flex" alignItems="center" justifyContent="center">
      <View style={{ width: '80%', alignItems: 'center' }}>
        <GuyWithThumb />
      </View>
      <Box pt={4} px={2}>
        <TheText variant="h4" align="center" paragraph>
          {text}
        </TheText>
      </Box>
    </Box>
    {button}
  </Box>
);

/** Shown if a query found nothing. */
export const NotFoundError = ({ termSearched }: { termSearched?: string }) => (
  <Box display="flex" alignItems="center">
    <HiddenStatusBar />
    <NotFound />
    <LiveMessage spoken={NOTHING_FOUND} accessibilityRole={undefined} style={styles.found}>
      <TheText variant="h4" align="center">
        {NOTHING_FOUND}
      </TheText>
      {termSearched ? (
        <TheText variant="h4" align="center">
          para: {termSearched}
        </TheText>
      ) : null}
    </LiveMessage>
  </Box>
);

/**
 * Spoken and drawn from one constant, so the two stay equal. The searched term is drawn below it
 * but isn't part of `spoken`.
 */
const NOTHING_FOUND = 'Nenhum resultado encontrado';

const styles = StyleSheet.create({
  found: { width: '100%', paddingTop: 32, paddingHorizontal: 16 },
});
