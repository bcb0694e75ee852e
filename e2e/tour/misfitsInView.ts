/** Runs in the page: texts that a window of this size has no room for. Covered screens do not count. */
export function misfitsInView() {
  const plain = (element: Element) => (element.textContent ?? '').replace(/\s+/g, ' ').trim();
  // The outermost of nested texts has the attribute.
  const texts = [...document.querySelectorAll('#root [dir=auto]:not([inert] *)')].filter(
    (element) =>
      plain(element) && element.checkVisibility({ opacityProperty: true, visibilityProperty: true }),
  );
  const linesOf = (text: Element) => {
    const range = document.createRange();
    range.selectNodeContents(text);
    return [...range.getClientRects()];
  };

  const isCut = (text: Element) => {
    const { textOverflow, webkitLineClamp } = getComputedStyle(text);
    const { right, bottom } = text.getBoundingClientRect();
    // Less than a point too much costs a line its last letters.
    const isOutside = (line: DOMRect) =>
      webkitLineClamp === 'none' ? line.right > right + 0.1 : line.top > bottom - 2;
    return textOverflow === 'ellipsis' && linesOf(text).some(isOutside);
  };
  /** Names, addresses and what people write may end in "…"; figures and a button's words may not. */
  const isLabel = (text: Element) => {
    const words = plain(text);
    const target = text.closest('[role=button], [role=tab], [role^=menuitem]');
    const isAlone = target && plain(target) === words && !target.querySelector('img');
    // "422' solo home run" tells of a play.
    const isFigure = /^[+-]?\d/.test(words) && (words.match(/[a-z]{2,}/gi) ?? []).length < 3;
    return isFigure || (isAlone && !words.includes('://'));
  };

  /** Cut at a side by the page or a frame, where no scroll leads to the rest. */
  const isOffPage = (text: Element) => {
    let frame = text.parentElement as Element;
    while (frame.id !== 'root' && getComputedStyle(frame).overflowX === 'visible')
      frame = frame.parentElement as Element;
    const [box, { left, right }] = [text, frame].map((each) => each.getBoundingClientRect());
    // What waits wholly outside comes with a drag.
    const isPartly = box.left < right && box.right > left && (box.left < left - 5 || box.right > right + 5);
    return isPartly && !/auto|scroll/.test(getComputedStyle(frame).overflowX);
  };

  /** What can be read of each line, without the air above and below it. */
  const lines = texts.flatMap((text) => {
    const box = text.getBoundingClientRect();
    return linesOf(text)
      .map(({ left, right, top, bottom, height }) => ({
        text,
        left: Math.max(left, box.left),
        right: Math.min(right, box.right),
        top: top + height / 5,
        bottom: Math.min(bottom, box.bottom) - height / 5,
      }))
      .filter(({ left, right, top, bottom }) =>
        // What lies under a bar or a picture cannot be hit.
        [0.1, 0.5, 0.9].some((part) => {
          const hit = document.elementFromPoint(left + (right - left) * part, (top + bottom) / 2);
          return hit && (text.contains(hit) || hit.contains(text));
        }),
      );
  });
  const overlap = (one: (typeof lines)[number], other: (typeof lines)[number]) =>
    one.text !== other.text &&
    Math.min(one.right, other.right) - Math.max(one.left, other.left) > 3 &&
    Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top) > 3;

  return {
    cut: texts.filter((text) => isCut(text) && isLabel(text)).map(plain),
    offPage: texts.filter(isOffPage).map(plain),
    overlapping: lines.flatMap((one, index) =>
      lines
        .slice(index + 1)
        .filter((other) => overlap(one, other))
        .map((other) => `${plain(one.text)} | ${plain(other.text)}`),
    ),
  };
}
