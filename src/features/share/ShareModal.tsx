/*
 * Fills the share drawer with up to two parts: a picture with its targets, and below it a menu for
 * the link. Each part depends on its own prop and is left out without it. When both are given and
 * the user is logged in, opening the drawer also uploads the picture as the preview of the link.
 */
import { useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { MediaServiceApi } from '@/api/MediaServiceApi';
import type { ActivityEntities } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ClipboardService } from '@/core/ClipboardService';
import { PlatformInfo } from '@/core/PlatformInfo';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { ScreenshotInfo } from '@/platform/sharing/screenshotInfo';
import { openShareSheet } from '@/shared/sharing/openShareSheet';
import { MenuItem } from '@/ui/menus/MenuItem';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ShareBubble } from './ShareBubble';
import { SharePreview } from './SharePreview';

/**
 * Both halves are optional, and null or an empty `url` counts as missing. With neither, the drawer
 * is empty.
 */
interface ShareModalProps extends ModalProps {
  entityType?: ActivityEntities;
  url?: string | null;
  screenshotInfo?: ScreenshotInfo | null;
}

/** What other apps show beside the link. It has to be there by the time that the link is pasted. */
function uploadLinkPreview(url: string, { filename, blob }: ScreenshotInfo) {
  // Keeps what follows the app's own address. A link that does not contain that address stays
  // whole, as `split` then returns it as the single piece.
  const path = url.split(AppConfig.Url).at(-1) ?? url;
  MediaServiceApi.User.UploadMetaImage({ path, image: { mime: 'image/png', path: filename, blob } });
}

/** Where a thing's picture and its link can go. No target closes it: one share may go to several places. */
export function ShareModal({ entityType, url, screenshotInfo }: ShareModalProps) {
  const { gray0Border } = useContext(ThemeContext);
  // Starts on opening and not on "Copy link", which gives the upload a head start on the paste. It
  // runs again when the link or the picture object changes, so the caller should pass the same
  // object from render to render.
  useEffect(() => {
    if (url && screenshotInfo && AuthStore.LoggedIn) uploadLinkPreview(url, screenshotInfo);
  }, [url, screenshotInfo]);

  // The link is tested with a ternary because `&&` would put an empty string straight into the
  // view, and React Native accepts text only inside a text element. "Share link" appears only
  // without a picture and outside the web; with a picture, the "Share" bubble opens the way to
  // other apps. The dividing line is likewise drawn only if there is a picture above it.
  return (
    <DrawerScrollView>
      {screenshotInfo && <PictureTargets screenshotInfo={screenshotInfo} />}
      {url ? (
        <View role="menu" style={[styles.links, screenshotInfo && [styles.divided, gray0Border]]}>
          <MenuItem
            value="copy"
            label="Copy link"
            icon="copy"
            onConfirm={() => ClipboardService.Copy({ text: url })}
          />
          <MenuItem
            value="message"
            label="Direct message"
            icon="messages"
            onConfirm={() => ModalStore.Modals.ShareMessage({ url, entityType })}
          />
          {!screenshotInfo && !AppConfig.IsWeb && (
            <MenuItem
              value="share"
              label="Share link"
              icon="shareExternal"
              onConfirm={() => openShareSheet({ url })}
            />
          )}
        </View>
      ) : null}
    </DrawerScrollView>
  );
}

/**
 * `picture` is the whole props object, so spreading it hands `screenshotInfo` to the preview and
 * to each bubble. Saving and the two Instagram targets are offered on iOS alone.
 */
function PictureTargets(picture: { screenshotInfo: ScreenshotInfo }) {
  return (
    <View style={styles.picture}>
      <KivoText type="heading4" bold centered role="heading">
        Share Image
      </KivoText>
      <SharePreview {...picture} />
      <View style={styles.bubbles}>
        <ShareBubble {...picture} type="shareexternal" isPrimary />
        <ShareBubble {...picture} type="copyimage" isPrimary />
      </View>
      {PlatformInfo.IsIOS && (
        <View style={styles.bubbles}>
          <ShareBubble {...picture} type="saveimage" />
          <ShareBubble {...picture} type="instagramstory" />
          <ShareBubble {...picture} type="instagramfeed" />
        </View>
      )}
    </View>
  );
}

/**
 * Has to stay above `styles`, which reads both values while the module loads.
 */
const { ScreenPadding, VerticalItemPadding } = StyleConstants;

const styles = StyleSheet.create({
  picture: { alignItems: 'center', paddingVertical: ScreenPadding, gap: ScreenPadding },
  bubbles: { flexDirection: 'row', gap: 32 },
  links: { paddingVertical: VerticalItemPadding },
  divided: { borderTopWidth: 1 },
});
