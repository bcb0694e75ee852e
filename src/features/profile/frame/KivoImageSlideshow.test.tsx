/*
 * Runs the slideshow on fake timers and reads the order of its images from the page, where a later
 * image lies over an earlier one.
 */
import { act, render } from '@testing-library/react';
import { ScreenContext } from '@/ui/ScreenContext';
import { KivoImageSlideshow } from './KivoImageSlideshow';

jest.useFakeTimers();

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/** From the bottom up. */
const pictures = () => [...document.querySelectorAll('img')];
/**
 * The browser turns 'a' into a full address, so its last character is compared.
 */
const names = () => pictures().map(({ src }) => src.at(-1));

test('the picture beneath comes to the top as it is, but only while its screen is in front', async () => {
  let isInFront = false;
  render(
    <ScreenContext value={{ isFocused: { get: () => isInFront }, isTopLevel: true, containerWidthStyle: {} }}>
      <KivoImageSlideshow sources={['a', 'b', 'c']} />
    </ScreenContext>,
  );
  const [beneath] = pictures();
  await wait(8000);
  expect(names()).toEqual(['b', 'a']);

  isInFront = true;
  // One turn is 4000 ms of waiting and 2000 of fading, with 100 to spare.
  await wait(6100);
  expect(names()).toEqual(['c', 'b']);
  expect(pictures()[1]).toBe(beneath);
  await wait(6100);
  expect(names()).toEqual(['a', 'c']);
});
