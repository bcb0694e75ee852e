import { observable, runInAction } from 'mobx';
import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';
import { ErrorService } from '@/core/ErrorService';
import { WindowStore } from '@/core/stores/WindowStore';
import { captureView } from '@/platform/sharing/captureView';
import type { ScreenshotInfo, ScreenshotSize } from '@/platform/sharing/screenshotInfo';
import { AnimationTools } from '@/ui/AnimationTools';

export interface CaptureOptions {
  /** Of the picture; the view is not laid out again. */
  height?: number | null;
  /** Counts only beside a height. The window's, if it is missing. */
  width?: number | null;
  /** In place of `height`, for one that is known only once the view is ready for its picture. */
  getHeight?: () => number;
  /** Counts only beside `getHeight`. */
  getWidth?: () => number;
}

function sizeOf({ height, width, getHeight, getWidth }: CaptureOptions): ScreenshotSize {
  if (height && height > 0)
    return { height: Math.round(height), width: Math.round(width || WindowStore.Width) };
  if (!getHeight) return {};
  return { height: Math.round(getHeight()), ...(getWidth && { width: Math.round(getWidth()) }) };
}

const underWay = observable.box(0);
const count = (change: number) => runInAction(() => underWay.set(underWay.get() + change));

export class DeviceScreenshotService {
  static get IsCapturing() {
    return underWay.get() > 0;
  }

  /** Null if anything fails: the share goes on without a picture. Views call this through `ScreenshotTaker`. */
  static async CaptureRefScreenshot(
    ref: RefObject<ViewInstance | null> | null,
    options: CaptureOptions = {},
  ): Promise<ScreenshotInfo | null> {
    count(1);
    try {
      await AnimationTools.WaitForFrames();
      return ref?.current ? await captureView(ref.current, sizeOf(options)) : null;
    } catch (error) {
      ErrorService.CaptureException(error);
      return null;
    } finally {
      count(-1);
    }
  }
}
