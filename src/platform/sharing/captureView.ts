import { mapValues } from 'es-toolkit';
import { PixelRatio, Platform, type ViewInstance } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { ScreenshotInfo, ScreenshotSize } from './screenshotInfo';

/** In which iOS and Android take a length of the picture. */
const unit = Platform.OS === 'android' ? PixelRatio.get() : 1;

/** The view needs `collapsable={false}`, or Android may have none to capture. */
export async function captureView(view: ViewInstance, size: ScreenshotSize): Promise<ScreenshotInfo> {
  const options = { ...mapValues(size, (points) => points && points * unit), format: 'png' } as const;
  const base64 = await captureRef(view, { ...options, result: 'base64' });
  const path = await captureRef(view, { ...options, result: 'tmpfile' });
  // iOS answers with a bare path.
  return { base64, filename: path.startsWith('/') ? `file://${path}` : path };
}
