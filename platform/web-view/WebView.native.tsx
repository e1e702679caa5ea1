import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { openOutside } from '../openers';
import type { WebViewProps } from '.';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export function WebView({
  source,
  script,
  userAgentSuffix,
  isDrawnInSoftware = false,
  onNavigate,
  shouldLoad,
  onMessage,
  onScroll,
  onProgress,
  onError,
  testID,
}: WebViewProps) {
  const isPage = 'uri' in source;
  return (
    <NativeWebView
      testID={testID}
      source={isPage ? source : { html: source.html }}
      javaScriptEnabled={isPage || source.scripts}
      originWhitelist={['*']}
      injectedJavaScript={script}
      applicationNameForUserAgent={userAgentSuffix}
      androidLayerType={isDrawnInSoftware ? 'software' : 'none'}
      sharedCookiesEnabled
      onNavigationStateChange={({ url, loading }) => onNavigate?.({ url, loading })}
      onShouldStartLoadWithRequest={({ url, navigationType }) => {
        if (/^(https?|about|data):/i.test(url)) {
          const type = navigationType === 'click' ? 'click' : 'other';
          return shouldLoad?.({ url, navigationType: type }) ?? true;
        }
        openOutside(url).catch(() => undefined);
        return false;
      }}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onScroll={(event: ScrollEvent) => {
        const { contentOffset, layoutMeasurement, contentSize } = event.nativeEvent;
        onScroll?.({
          y: contentOffset.y,
          height: layoutMeasurement.height,
          contentHeight: contentSize.height,
        });
      }}
      onLoadProgress={({ nativeEvent }) => onProgress?.(nativeEvent.progress)}
      onError={() => onError?.({})}
      onHttpError={({ nativeEvent }) => onError?.({ status: nativeEvent.statusCode })}
    />
  );
}
