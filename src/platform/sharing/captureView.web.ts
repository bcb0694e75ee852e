import type { ViewInstance } from 'react-native';
import { elementOf } from '@/platform/views/elementOf';
import type { ScreenshotInfo, ScreenshotSize } from './screenshotInfo';

/** A picture that has not arrived by then is left out: one logo must not cost the whole capture. */
const PatienceMs = 4000;

/** People's texts may hold control characters and halves of emojis. One of them, and there would be no picture. */
const NotInXml = /\p{Cs}|[^\P{Cc}\t\n\r]|[\uFFFE\uFFFF]/gu;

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
  for (const picture of Array.from(element.querySelectorAll('img'))) {
    // Those out of sight would be waited for in vain.
    picture.loading = 'eager';
    // Safari would begin to decode them only as it draws, and draw without them.
    picture.decoding = 'sync';
  }
  const { domToForeignObjectSvg, loadMedia } = await import('modern-screenshot');
  const { offsetWidth: width, offsetHeight: height } = element;
  const frame = element.getBoundingClientRect();
  const copy = await domToForeignObjectSvg(element, {
    width,
    height,
    // Where the view stands on the page has no bearing on the picture.
    style: { position: 'relative', inset: '0', transform: 'none' },
    font: false,
    // The time goes into copying styles, property by property for each element, and into fetching pictures.
    filter: (node) => isNeededIn(frame, node),
    includeStyleProperties: propertiesInUse(element),
    features: { restoreScrollPosition: true },
    timeout: PatienceMs,
  });
  const text = new XMLSerializer().serializeToString(copy).replace(NotInXml, '');
  const drawing = await loadMedia(`data:image/svg+xml;charset=utf-8,${encodeURIComponent(text)}`);

  const density = Math.max(2, window.devicePixelRatio);
  const scale = (density * (size.width ?? width)) / width;
  const canvas = document.createElement('canvas');
  canvas.width = width * scale;
  canvas.height = Math.min((size.height || Infinity) * density, height * scale);
  // To be read at once: out of a graphics card, that takes seconds in Safari's engine.
  const pen = canvas.getContext('2d', { willReadFrequently: true });
  pen?.drawImage(drawing, 0, 0, width * scale, height * scale);

  const [, base64] = canvas.toDataURL('image/png').split(',');
  if (!base64) throw new Error('The view has no size');
  const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
  return { base64, filename: 'kivo.png', blob: new Blob([bytes], { type: 'image/png' }) };
}
