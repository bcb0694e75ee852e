import { dataUrlOf, type ScreenshotInfo } from './screenshotInfo';
import type { ShareTargets } from './shareTargets';

async function download(picture: ScreenshotInfo) {
  Object.assign(document.createElement('a'), {
    href: dataUrlOf(picture),
    download: picture.filename,
  }).click();
}

function sharePicture(picture: ScreenshotInfo) {
  const files = picture.blob && [new File([picture.blob], picture.filename, { type: 'image/png' })];
  return files && navigator.canShare?.({ files }) ? navigator.share({ files }) : download(picture);
}

/** A page reaches no other app and no camera roll. It has the browser's share sheet, if any, and downloads. */
export const NativeShareExports: ShareTargets = {
  async shareText(content) {
    if (!navigator.share) return false;
    await navigator.share('url' in content ? content : { text: content.message });
    return true;
  },
  sharePicture,
  hasInstagram: async () => true,
  shareToInstagramStory: sharePicture,
  shareToInstagramFeed: sharePicture,
  saveToCameraRoll: download,
};
