import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { WebView, type WebViewProps } from '@/platform/web-view';
import { theme } from '@/theme';

const { palette } = theme.v2;

/** A page that fills what the header leaves, with a spinner until it has loaded. */
export const PageView = (page: Omit<WebViewProps, 'style' | 'onLoadEnd' | 'onError'>) => {
  const [isLoading, setIsLoading] = useState(true);
  const stopLoading = () => setIsLoading(false);
  return (
    <View style={styles.fill}>
      <WebView {...page} style={styles.fill} onLoadEnd={stopLoading} onError={stopLoading} />
      {isLoading && (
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
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
