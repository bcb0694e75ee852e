import type { ViewInstance } from 'react-native';
import { elementOf } from '@/platform/views/elementOf';
import type { ScreenshotInfo, ScreenshotSize } from './screenshotInfo';

/** A picture that has not arrived by then is left out: one logo must not cost the whole capture. */
const PatienceMs = 4000;

/** Of a drawing that scrolls, most is out of sight. What is placed by coordinates can go without moving the rest. */
function isNeededIn(frame: DOMRect, node: Node) {
  if (!(node instanceof Element) || getComputedStyle(node).position !== 'absolute') return true;
  return [node, ...Array.from(node.querySelectorAll('*'))].some((each) => {
    const { left, top, right, bottom } = each.getBoundingClientRect();
    return right >= frame.left && left <= frame.right && bottom >= frame.top && top <= frame.bottom;
  });
}

/** The style properties that the page sets anywhere: a fraction of those that a browser knows. */
function propertiesInUse(element: HTMLElement) {
  const rules = Array.from(document.styleSheets).flatMap((sheet) =>
    sheet.href ? [] : Array.from(sheet.cssRules),
  );
  const styled = [
    ...rules,
    element,
    ...Array.from(element.querySelectorAll('[style]')),
  ] as Partial<ElementCSSInlineStyle>[];
  return [...new Set(styled.flatMap(({ style }) => Array.from(style ?? [])))];
}

/**
 * The view's pictures are fetched again, so their server has to allow other origins. A given width scales the result
 * and a given height cuts it off: nothing is distorted.
 */
export async function captureView(view: ViewInstance, size: ScreenshotSize): Promise<ScreenshotInfo> {
  const element = elementOf(view);
  // Those out of sight would be waited for in vain.
  for (const picture of Array.from(element.querySelectorAll('img'))) picture.loading = 'eager';
  const { domToCanvas } = await import('modern-screenshot');
  const { offsetWidth: width, offsetHeight: height } = element;
  const density = Math.max(2, window.devicePixelRatio);
  const frame = element.getBoundingClientRect();
  const whole = await domToCanvas(element, {
    width,
    height,
    scale: (density * (size.width ?? width)) / width,
    // Where the view stands on the page has no bearing on the picture.
    style: { position: 'relative', inset: '0', transform: 'none' },
    font: false,
    // The time goes into copying styles, property by property for each element, and into fetching pictures.
    filter: (node) => isNeededIn(frame, node),
    includeStyleProperties: propertiesInUse(element),
    features: { restoreScrollPosition: true },
    timeout: PatienceMs,
  });
  const canvas = document.createElement('canvas');
  canvas.width = whole.width;
  canvas.height = size.height ? Math.min(size.height * density, whole.height) : whole.height;
  canvas.getContext('2d')?.drawImage(whole, 0, 0);

  const [, base64] = canvas.toDataURL('image/png').split(',');
  if (!base64) throw new Error('The view has no size');
  const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
  return { base64, filename: 'kivo.png', blob: new Blob([bytes], { type: 'image/png' }) };
}
