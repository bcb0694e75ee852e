import type { ScreenshotInfo } from './screenshotInfo';

export type SharedText = { url: string } | { message: string };

/**
 * The ways out of the app for a link or a picture. Each rejects when it is refused, and may when it is cancelled. Where
 * the user keeps the photos from the app, the error's code contains "PERMISSION".
 */
export interface ShareTargets {
  /** False where there is no share sheet. */
  shareText(content: SharedText): Promise<boolean>;
  sharePicture(picture: ScreenshotInfo): Promise<unknown>;
  hasInstagram(): Promise<boolean>;
  /** These two need Instagram: without it, a phone may leave them without an end. */
  shareToInstagramStory(picture: ScreenshotInfo): Promise<unknown>;
  shareToInstagramFeed(picture: ScreenshotInfo): Promise<unknown>;
  saveToCameraRoll(picture: ScreenshotInfo): Promise<unknown>;
}
