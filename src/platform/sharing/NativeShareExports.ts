import { Linking } from 'react-native';
import Share, { Social } from 'react-native-share';
import { AppConfig } from '@/core/AppConfig';
import { dataUrlOf, type ScreenshotInfo } from './screenshotInfo';
import type { ShareTargets } from './shareTargets';

const StoryBackground = '#444a4d';

// From the app's own cache, for which Android asks no permission.
const sharePicture = (picture: ScreenshotInfo) =>
  Share.open({ url: dataUrlOf(picture), useInternalStorage: true });

/** Asks the user, once. Imported only now: the Android app, which saves no pictures, is built without this module. */
async function openCameraRoll({ toAddOnly }: { toAddOnly: boolean }) {
  const library = await import('expo-media-library');
  const { granted } = await library.requestPermissionsAsync(toAddOnly);
  if (!granted) throw Object.assign(new Error('Photos are out of reach'), { code: 'E_PERMISSION' });
  return library;
}

export const NativeShareExports: ShareTargets = {
  async shareText(content) {
    await Share.open(content);
    return true;
  },

  sharePicture,

  hasInstagram: () => Linking.canOpenURL('instagram://library'),

  shareToInstagramStory(picture) {
    // Instagram takes stories from registered apps only; the share sheet leads there too.
    if (!AppConfig.InstagramAppId) return sharePicture(picture);
    return Share.shareSingle({
      social: Social.InstagramStories,
      appId: AppConfig.InstagramAppId,
      stickerImage: dataUrlOf(picture),
      backgroundTopColor: StoryBackground,
      backgroundBottomColor: StoryBackground,
    });
  },

  async shareToInstagramFeed(picture) {
    // Instagram takes the picture out of the camera roll.
    await openCameraRoll({ toAddOnly: false });
    return Share.shareSingle({
      social: Social.Instagram,
      appId: AppConfig.InstagramAppId,
      url: dataUrlOf(picture),
      type: 'image/*',
    });
  },

  async saveToCameraRoll({ filename }) {
    const { Asset } = await openCameraRoll({ toAddOnly: true });
    await Asset.create(filename);
  },
};
