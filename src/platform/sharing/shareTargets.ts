import type { ScreenshotInfo } from './screenshotInfo';

export type SharedText = { url: string } | { message: string };

/** The ways out of the app for a link or a picture. Each rejects when it is refused, and may when it is cancelled. */
export interface ShareTargets {
  /** False where there is no share sheet. */
  shareText(content: SharedText): Promise<boolean>;
  sharePicture(picture: ScreenshotInfo): Promise<unknown>;
  shareToInstagramStory(picture: ScreenshotInfo): Promise<unknown>;
  shareToInstagramFeed(picture: ScreenshotInfo): Promise<unknown>;
  saveToCameraRoll(picture: ScreenshotInfo): Promise<unknown>;
}
