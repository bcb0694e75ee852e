import { noop } from 'es-toolkit';
import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './webPageProps';

/** Frames within a page start out as "about:blank". */
const staysOnTheWeb = ({ url }: { url: string }) => /^(https?|about):/i.test(url);

/** A web page inside the app; it fills its parent. */
export function WebPage({ url, backgroundColor, enableApplePay, loadingView, renderFailure }: WebPageProps) {
  const view = useRef<WebView<object>>(null);
  return (
    <WebView
      ref={view}
      source={{ uri: url }}
      // What is not on this list the view hands to other apps, without asking.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={staysOnTheWeb}
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      enableApplePay={enableApplePay}
      startInLoadingState
      renderLoading={() => loadingView}
      renderError={() => renderFailure(() => view.current?.reload())}
      // Without a listener the address would go to the log.
      onError={noop}
      style={{ backgroundColor }}
    />
  );
}
