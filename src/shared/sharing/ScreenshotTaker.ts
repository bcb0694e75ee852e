import { action, observableRef } from 'mobx';
import { createRef, useState } from 'react';
import type { ViewInstance } from 'react-native';
import type { ScreenshotInfo } from '@/platform/sharing/screenshotInfo';
import { type CaptureOptions, DeviceScreenshotService } from './DeviceScreenshotService';

/**
 * Takes the picture of a `CapturedView` for a share. While `isScreenshotting`, its owner draws the branding in place
 * of the controls.
 *
 *     <CapturedView taker={taker}>{taker.isScreenshotting ? <ScreenshotBranding /> : <Controls />}</CapturedView>
 *     ShareService.SharePlay({ play, screenshotInfo: await taker.Take() });
 */
export class ScreenshotTaker {
  readonly ref = createRef<ViewInstance>();

  @observableRef private accessor capture: Promise<ScreenshotInfo | null> | null = null;

  get isScreenshotting() {
    return this.capture !== null;
  }

  /** Whoever asks during a capture gets that one's picture: its end would take the branding out of a second. */
  readonly Take = action((options?: CaptureOptions) => {
    this.capture ??= DeviceScreenshotService.CaptureRefScreenshot(this.ref, options).finally(
      action(() => {
        this.capture = null;
      }),
    );
    return this.capture;
  });
}

/** For `observer` functions; a class keeps its taker in a field. */
export const useScreenshotTaker = () => useState(() => new ScreenshotTaker())[0];
