import Share, { Social } from 'react-native-share';
import { AppConfig } from '@/core/AppConfig';
import { dataUrlOf, type ScreenshotInfo } from './screenshotInfo';
import type { ShareTargets } from './shareTargets';

const StoryBackground = '#444a4d';

// From the app's own cache, for which Android asks no permission.
const sharePicture = (picture: ScreenshotInfo) =>
  Share.open({ url: dataUrlOf(picture), useInternalStorage: true });

export const NativeShareExports: ShareTargets = {
  async shareText(content) {
    await Share.open(content);
    return true;
  },

  sharePicture,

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

  shareToInstagramFeed: (picture) =>
    Share.shareSingle({
      social: Social.Instagram,
      appId: AppConfig.InstagramAppId,
      url: dataUrlOf(picture),
      type: 'image/*',
    }),

  async saveToCameraRoll({ filename }) {
    // Only now: the Android app, which saves no pictures, is built without this module.
    const { saveToLibraryAsync } = await import('expo-media-library/legacy');
    await saveToLibraryAsync(filename);
  },
};
