import type { ViewInstance } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { ScreenshotInfo, ScreenshotSize } from './screenshotInfo';

/** The view needs `collapsable={false}`, or Android may have none to capture. */
export async function captureView(view: ViewInstance, size: ScreenshotSize): Promise<ScreenshotInfo> {
  const base64 = await captureRef(view, { ...size, format: 'png', result: 'base64' });
  const path = await captureRef(view, { ...size, format: 'png', result: 'tmpfile' });
  // iOS answers with a bare path.
  return { base64, filename: path.startsWith('/') ? `file://${path}` : path };
}
