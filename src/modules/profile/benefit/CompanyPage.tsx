/*
 * Loads `address` in a web view and tracks it with one status: 'loading' shows an indicator over
 * the page, 'ready' removes it, and 'failed' replaces the page with a retry message. A retry sets
 * 'loading' again, which mounts a new web view and so starts a new load.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { LoadFailure } from '@/components/LoadFailure';
import { Loading } from '@/components/Loading';
import { WebView } from '@/platform/web-view';
import { theme } from '@/theme';

/** Shows a web page of the user's company. */
export const CompanyPage = ({ address }: { address: string }) => {
  const { width, height } = useWindowDimensions();
  // A load end moves 'loading' to 'ready' but leaves 'failed' as it is, so a load end reported
  // after an error cannot hide the failure message.
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  if (status === 'failed') {
    return (
      <LoadFailure
        text="Não foi possível abrir a página da sua empresa."
        onRetry={() => setStatus('loading')}
      />
    );
  }
  // The web view gets its size in numbers, because a flexible height has no bound inside a scroll
  // view. A window of 390 by 800 gives 375 by 785.
  return (
    <ScrollView showsVerticalScrollIndicator={false} style={styles.screen}>
      <WebView
        source={{ uri: address }}
        accessibilityLabel="Meus benefícios"
        onLoadEnd={() => setStatus((last) => (last === 'failed' ? last : 'ready'))}
        onError={() => setStatus('failed')}
        style={{ width: width - 15, height: height - 15 }}
      />
      {status === 'loading' && (
        <View style={styles.loading}>
          <Loading />
        </View>
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.palette.common.white },
  loading: { position: 'absolute', top: 96, left: 0, right: 0 },
});
