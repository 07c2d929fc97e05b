import { useEffect, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { isSameOrigin, isWebAddress, mayLoad } from './address';
import { guardCamera } from './guardCamera';
import type { WebViewProps } from './types';

export { originOf } from './address';
export type { WebViewProps } from './types';

export function WebView(props: WebViewProps) {
  const { source, style, accessibilityLabel, testID, cameraOrigin, scriptAfterLoad } = props;
  const { onMessage, onLoadEnd, onError, isPrivate = false } = props;
  const view = useRef<NativeWebView>(null);
  const isRefused = 'uri' in source && !isWebAddress(source.uri);

  useEffect(() => {
    if (isRefused) onError?.();
  }, [isRefused, onError]);

  if (isRefused) return null;
  return (
    <NativeWebView
      ref={view}
      source={source}
      style={style}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      // The library hands what is not listed here to other apps; `mayLoad` decides instead.
      originWhitelist={['*']}
      incognito={isPrivate}
      cacheEnabled={!isPrivate}
      onShouldStartLoadWithRequest={(request) => mayLoad(props, request.url, request.isTopFrame)}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={cameraOrigin === undefined}
      mediaCapturePermissionGrantType={cameraOrigin ? 'grantIfSameHostElseDeny' : 'deny'}
      injectedJavaScriptBeforeContentLoaded={guardCamera(cameraOrigin)}
      injectedJavaScriptBeforeContentLoadedForMainFrameOnly={false}
      onMessage={
        onMessage &&
        (({ nativeEvent: { url, data } }) => {
          const isForeign = props.stayOnOrigin && 'uri' in source && !isSameOrigin(url, source.uri);
          if (!isForeign) onMessage(data);
        })
      }
      onLoadEnd={() => {
        if (scriptAfterLoad) view.current?.injectJavaScript(`${scriptAfterLoad};true;`);
        onLoadEnd?.();
      }}
      onError={onError}
    />
  );
}
