/*
 * Plays steps of sizes and offsets against a ScrollProgress and counts how often PageEnd calls
 * onReached. No scroll view is drawn: the page object reaches the mark through PageContext, and
 * the steps change it directly.
 */
import { render, screen } from '@testing-library/react';
import { PageContext, PageEnd } from './PageEnd';
import { type ScrollEvent, ScrollProgress } from './ScrollProgress';
import { layOut } from './testing';

type Step = [what: 'height' | 'contentHeight' | 'offset' | 'more rows', value: number];

const view: Step = ['height', 800];
const long: Step[] = [view, ['contentHeight', 2000]];
/** Content that does not fill its view is stretched to it. */
const short: Step[] = [view, ['contentHeight', 800]];
const to = (y: number): Step => ['offset', y];
const rowsTo = (contentHeight: number): Step => ['more rows', contentHeight];

// PageEnd keeps its default threshold of 200. With a view of 800 in 2000 of content, offset 999
// leaves 201 and is too far, while 1000 leaves 200 and counts as near.
test.each<[string, Step[], number]>([
  ['not before both sizes are known', [view], 0],
  ['not far from the end', [...long, to(999)], 0],
  ['once on the way through the last stretch', [...long, to(1000), to(1100), to(1200)], 1],
  ['again after that was left', [...long, to(1100), to(500), to(1100)], 2],
  ['not again when a long page has come', [...long, to(1100), rowsTo(4000)], 1],
  ['without scrolling, until the rows have filled the view', [...short, rowsTo(800), rowsTo(2000)], 2],
  ['not again for a size that is only repeated', [...short, ...short], 1],
])('the next page is asked for %s', (_, steps, times) => {
  const page = new ScrollProgress();
  const onReached = jest.fn();
  const draw = (key: number) => (
    <PageContext value={page}>
      <PageEnd key={key} onReached={onReached} />
    </PageContext>
  );
  const tellOfEnd = () => layOut(screen.getByTestId('page-end'), { height: 1 });
  const { rerender } = render(draw(0));
  tellOfEnd();
  for (const [index, [what, value]] of steps.entries()) {
    if (what === 'offset') {
      page.handleScroll({ nativeEvent: { contentOffset: { y: value } } } as ScrollEvent);
    } else if (what === 'more rows') {
      rerender(draw(index));
      page.resize('contentHeight', value);
      // The new key has mounted a new mark, which must hear of its layout after the page has its
      // new size. The other way round it would still find 2000 at offset 1100, so 100 remaining,
      // and ask once too often.
      tellOfEnd();
    } else page.resize(what, value);
  }
  expect(onReached).toHaveBeenCalledTimes(times);
});
