/*
 * Draws a round button for one share destination and sends the picture there when it is pressed.
 * The destination is looked up by `type` in a table that holds its label, icon, colour and the
 * function that does the work. Some of those functions are wrapped first, to check for Instagram
 * or to handle a failed save to the photos. While the promise of a press is pending, a spinner
 * takes the place of the icon.
 */
import { noop } from 'es-toolkit';
import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { ClipboardService } from '@/core/ClipboardService';
import { ErrorService } from '@/core/ErrorService';
import { ToastStore } from '@/core/stores/ToastStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { NativeShareExports } from '@/platform/sharing/NativeShareExports';
import type { ScreenshotInfo } from '@/platform/sharing/screenshotInfo';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { useBusyPress } from '@/ui/buttons/useBusyPress';
import { Spinner } from '@/ui/feedback/Spinner';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleCache } from '@/ui/theme/StyleCache';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface Target {
  label: string;
  icon: IconName;
  iconSize?: number;
  /** In place of the theme's. */
  color?: string;
  /**
   * Has to return a promise on every path, as the press handler chains `.catch` on it. What it
   * resolves to is free, so the services' own functions fit as they are.
   */
  take(picture: ScreenshotInfo): Promise<unknown>;
}

/**
 * The toast waits for the save: a rejection skips it and goes on to the `toPhotos` wrapper.
 */
async function save(picture: ScreenshotInfo) {
  HapticFeedbackTools.LightImpact();
  await NativeShareExports.saveToCameraRoll(picture);
  ToastStore.Success({ message: 'Image saved' });
}

/**
 * Looks for the app at each press, not once at load. When it is missing the promise still
 * resolves, so the toast here is the whole of the outcome.
 */
const toInstagram = (share: Target['take']) => async (picture: ScreenshotInfo) => {
  if (await NativeShareExports.hasInstagram()) return share(picture);
  ToastStore.Error({ message: 'Instagram is not installed' });
};

/** Whoever has once kept the photos from the app is not asked again, and would wonder. */
const toPhotos = (take: Target['take']) => (picture: ScreenshotInfo) =>
  take(picture).catch(ErrorService.HandleImagePickerError);

/**
 * `as const` keeps the icon's name a literal, which a plain object would widen to `string` and so
 * no longer fit `IconName`.
 */
const instagram = { icon: 'instagram', iconSize: 36 } as const;

/**
 * `satisfies` checks the entries but keeps their keys, from which the `type` prop is made: a new
 * entry here is at once a valid `type`. For the feed the check for Instagram is the outer wrapper,
 * so the photos are not touched when the app is missing.
 */
const targets = {
  shareexternal: { label: 'Share', icon: 'shareExternal', take: NativeShareExports.sharePicture },
  copyimage: {
    label: 'Copy',
    icon: 'image',
    take: (screenshotInfo) => ClipboardService.CopyImage({ screenshotInfo }),
  },
  saveimage: { label: 'Save', icon: 'download', take: toPhotos(save) },
  instagramstory: {
    ...instagram,
    label: 'Story',
    color: '#F56040',
    take: toInstagram(NativeShareExports.shareToInstagramStory),
  },
  instagramfeed: {
    ...instagram,
    label: 'Feed',
    color: '#C13584',
    take: toInstagram(toPhotos(NativeShareExports.shareToInstagramFeed)),
  },
} satisfies Record<string, Target>;

interface ShareBubbleProps {
  type: keyof typeof targets;
  /** A little larger. */
  isPrimary?: boolean;
  screenshotInfo: ScreenshotInfo;
}

/** One place that a picture can go to. */
export const ShareBubble = memo(function ShareBubble({ type, isPrimary, screenshotInfo }: ShareBubbleProps) {
  // Seen as a plain `Target`, since `iconSize` and `color` could not be read from the entries that
  // leave them out.
  const { label, icon, iconSize = 32, color, take }: Target = targets[type];
  const { primaryColor, textOnPrimaryColor, white } = useContext(ThemeContext);
  // Mostly the user has cancelled, or the system has already said why not.
  const [press, isLoading] = useBusyPress(() => take(screenshotInfo).catch(noop));
  const circle = StyleCache.Get({ size: isPrimary ? 64 : 56, circle: true });
  // The theme's text colour is matched to its primary colour, so a target with a colour of its own
  // takes white instead.
  const fill = color ? white : textOnPrimaryColor;
  return (
    <KivoTouchable onPress={press} aria-label={label} style={styles.bubble}>
      <View style={[styles.circle, circle, { backgroundColor: color ?? primaryColor }]}>
        {isLoading ? <Spinner fill={fill} /> : <Icon name={icon} size={iconSize} fill={fill} />}
      </View>
      <KivoText type="label" bold>
        {label}
      </KivoText>
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  bubble: { alignItems: 'center', gap: 6 },
  circle: { alignItems: 'center', justifyContent: 'center' },
});
