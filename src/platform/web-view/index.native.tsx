import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { isSameOrigin, isWebAddress, mayLoad } from './address';
import { ForgetVisitor, isForgotten } from './ForgetVisitor';
import { guardCamera } from './guardCamera';
import type { WebViewProps } from './types';

export { originOf } from './address';
export { forgetVisitor } from './ForgetVisitor';
export type { WebViewProps } from './types';

export function WebView(props: WebViewProps) {
  const { source, style, isPersonal = false } = props;
  const [, setIsReady] = useState(false);
  // On iOS a private web view has its own empty storage, so there is nothing to delete.
  const isKnownToPage = isPersonal && Platform.OS === 'android' && 'uri' in source;
  if (isKnownToPage && isWebAddress(source.uri) && !isForgotten(source.uri)) {
    return <ForgetVisitor page={source.uri} style={style} onDone={() => setIsReady(true)} />;
  }
  return <ShownPage {...props} />;
}

function ShownPage(props: WebViewProps) {
  const { source, style, accessibilityLabel, cameraOrigin, scriptAfterLoad } = props;
  const { onMessage, onLoadEnd, onError, isPrivate = false, isPersonal, userAgent } = props;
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
      // The library opens addresses that are not listed here in other apps. `mayLoad` decides instead.
      originWhitelist={['*']}
      // Otherwise links that ask for a new window do nothing on Android.
      setSupportMultipleWindows={false}
      userAgent={userAgent}
      incognito={isPrivate || (isPersonal && Platform.OS === 'ios')}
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
      // Phones may end a page's process while the app is in the background. The page stays white then.
      onContentProcessDidTerminate={onError}
      onRenderProcessGone={onError}
    />
  );
}
