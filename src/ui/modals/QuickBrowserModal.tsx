/*
 * Shows a web page under a row with its address and a close button. The address decides what fills
 * the body: a web address goes to `WebPage`, which has its own loading and failure views, and
 * anything else gets an empty state. On mounting, a link that came with a source is reported once.
 * The height comes from `sizeOf`, and as the component is an observer, it is drawn again when an
 * observable read from the window or theme store changes.
 */
import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { VideoSource } from '@/api/records/content';
import { ClipboardService } from '@/core/ClipboardService';
import { WindowStore } from '@/core/stores/WindowStore';
import { isWebAddress } from '@/core/tools/tryOpenUrl';
import { WebPage } from '@/platform/views/WebPage';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { SpinnerOverlay } from '@/ui/feedback/SpinnerOverlay';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import type { ModalProps } from './ModalProps';

/**
 * Takes just `onClose` from the modal's props, so that a screen can embed it without supplying the
 * rest. It answers its opener with no values.
 */
interface QuickBrowserModalProps extends Pick<ModalProps, 'onClose'> {
  url: string;
  /** Where the link came from; the server is told. */
  source?: VideoSource;
  /**
   * Wins over `isFullScreen` if both are set.
   */
  isLargeDrawer?: boolean;
  /** For a screen that embeds it: it fills the room that it is given. */
  isFullScreen?: boolean;
  enableApplePay?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What the address bar and a page's own header take, beside a video. */
const RoomAroundVideo = 170;

/**
 * Without either flag the height is that of a 16:9 video plus the room around it: where the video
 * is 220 high, the browser gets 220 + 170 = 390. The caller's `style` is applied after this and
 * can override it.
 */
function sizeOf({ isLargeDrawer, isFullScreen }: QuickBrowserModalProps) {
  if (isLargeDrawer) return WindowStore.LargeDrawerHeightStyle;
  return isFullScreen ? styles.fill : { height: WindowStore.Aspect16To9Height + RoomAroundVideo };
}

/** Shows a web page without leaving the app. */
export const QuickBrowserModal = observer(function QuickBrowserModal(props: QuickBrowserModalProps) {
  const { url, source, enableApplePay, style, onClose } = props;
  const { Colors, Backgrounds } = ThemeStore;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening.
  useEffect(() => {
    // The call is not awaited, so the page does not wait for the report. A `url` or `source` that
    // changes while the browser stays open is not reported again.
    if (source) Api.User.TrackQuickBrowserSource({ source, url });
  }, []);

  // `isWebAddress` is asked before `WebPage` is drawn, so a `javascript:` or `file:` address never
  // gets to it. The address row stands outside that choice, so the user can copy the address and
  // close the browser in either case.
  return (
    <View style={[styles.browser, sizeOf(props), style]}>
      <View style={styles.addressRow}>
        <KivoTouchable
          onPress={() => ClipboardService.Copy({ text: url, message: 'URL copied' })}
          style={[styles.address, Backgrounds.Gray0]}
        >
          <Icon name="lock" size={14} fill={Colors.TextSecondary} />
          <KivoText style={styles.fill}>{url}</KivoText>
        </KivoTouchable>
        <TouchableIcon name="close" size={24} aria-label="Close" onPress={() => onClose()} />
      </View>
      {isWebAddress(url) ? (
        <WebPage
          url={url}
          backgroundColor={Colors.Background}
          enableApplePay={enableApplePay}
          loadingView={<SpinnerOverlay fill={Colors.TextSecondary} style={Backgrounds.Background} />}
          renderFailure={(Retry) => (
            <LoadFailed load={{ Retry }} style={[StyleSheet.absoluteFill, Backgrounds.Background]} />
          )}
        />
      ) : (
        <EmptyState displayIcon="link" displayPhrase="This address cannot be opened" />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  browser: { flexShrink: 1, paddingTop: 8 },
  fill: { flex: 1 },
  addressRow: {
    ...StyleConstants.Row,
    gap: 12,
    paddingHorizontal: StyleConstants.ScreenPadding,
    paddingBottom: 8,
  },
  address: { ...StyleConstants.Row, flex: 1, gap: 8, height: 36, borderRadius: 18, paddingHorizontal: 12 },
});
