import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { allowForFrame } from '@/platform/input/backButton.web';
import type { WebPageProps } from './webPageProps';

/** All that a page needs, but for taking the app's tab elsewhere. */
const Sandbox = 'allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox';

/** A web page inside the app; it fills its parent. */
export function WebPage({ url, backgroundColor, enableApplePay, loadingView }: WebPageProps) {
  const [loadedUrl, setLoadedUrl] = useState<string>();
  useLayoutEffect(allowForFrame, []);
  return (
    <View style={[styles.page, { backgroundColor }]}>
      <iframe
        src={url}
        title={url}
        sandbox={Sandbox}
        allow={`autoplay; fullscreen${enableApplePay ? '; payment' : ''}`}
        onLoad={() => setLoadedUrl(url)}
        // A page without a background of its own counts on white.
        style={{ flex: 1, border: 0, backgroundColor: 'white' }}
      />
      {loadedUrl !== url && loadingView}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
