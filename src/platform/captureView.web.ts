import type { View } from 'react-native';
import type { ScreenshotInfo, ScreenshotSize } from './screenshotInfo';

/** Takes the place of a picture that cannot be fetched: one missing logo must not cost the whole capture. */
const EmptyPicture = 'data:image/svg+xml,%3Csvg xmlns="http://www.w3.org/2000/svg"/%3E';

/** How long the view's pictures are waited for. */
const PatienceMs = 5000;

/** A given width scales the picture and a given height cuts it off, so that nothing is distorted. */
export async function captureView(view: View, size: ScreenshotSize): Promise<ScreenshotInfo> {
  const { toCanvas } = await import('html-to-image');
  const element = view as unknown as HTMLElement;
  const scale = size.width ? size.width / element.offsetWidth : 1;
  const canvas = await toCanvas(element, {
    width: element.offsetWidth,
    height: size.height ? size.height / scale : element.offsetHeight,
    pixelRatio: Math.max(2, window.devicePixelRatio) * scale,
    // Where the view stands on the page has no bearing on the picture.
    style: { margin: '0', position: 'relative', inset: '0', transform: 'none' },
    skipFonts: true,
    includeQueryParams: true,
    imagePlaceholder: EmptyPicture,
    fetchRequestInit: { signal: AbortSignal.timeout(PatienceMs) },
    onImageErrorHandler: () => {},
  });
  const [, base64] = canvas.toDataURL('image/png').split(',');
  if (!base64) throw new Error('The view has no size');
  const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
  return { base64, filename: 'kivo.png', blob: new Blob([bytes], { type: 'image/png' }) };
}
