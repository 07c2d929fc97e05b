import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { FailedBlock } from '@/components/Notice';
import { useBarHeight } from '@/components/Screen';
import { forgetVisitor, WebView, type WebViewProps } from '@/platform/web-view';
import { onSessionReset } from '@/services/session-reset';
import { theme } from '@/theme';

const { palette } = theme.v2;

onSessionReset(forgetVisitor);

type PageViewProps = Omit<WebViewProps, 'style' | 'onLoadEnd' | 'onError' | 'onMessage'>;

/**
 * A web page that fills the screen below the header, with a spinner until it has loaded. It ends above the
 * system's bar, which would cover its last lines. A page given as HTML sends a message if a part of it
 * could not be loaded.
 */
export const PageView = (page: PageViewProps) => {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const paddingBottom = useBarHeight();
  const fail = () => setState('failed');

  if (state === 'failed') {
    return (
      <View style={styles.failure}>
        <FailedBlock onRetry={() => setState('loading')}>
          Não foi possível abrir a página. Verifique sua conexão com a internet.
        </FailedBlock>
      </View>
    );
  }
  return (
    <View style={[styles.fill, { paddingBottom }]}>
      <WebView
        {...page}
        style={styles.fill}
        onLoadEnd={() => setState((last) => (last === 'failed' ? last : 'shown'))}
        onError={fail}
        onMessage={'html' in page.source ? fail : undefined}
      />
      {state === 'loading' && (
        <View style={styles.loading}>
          <ActivityIndicator
            size="large"
            color={palette.primaryVorna.key}
            accessibilityLabel="Carregando"
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  failure: { flex: 1, justifyContent: 'center', padding: 24 },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
