/*
 * Tests the glyph set and the Icon component by rendering to a DOM. The helper reduces a drawn
 * icon to its area, fill and outline, and the tests compare just these.
 */
import { render } from '@testing-library/react';
import { serverIcon } from '@/constants/IconName';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { ThemeContextInfo } from '@/ui/theme/ThemeStore';
import { glyphs } from './glyphs';
import { Icon, type IconProps } from './Icon';

/**
 * The theme holds only the text colour, the one field that Icon reads; the cast hides the rest.
 */
function draw(props: IconProps, textColor = '#252829') {
  const { container } = render(
    <ThemeContext value={{ textColor } as ThemeContextInfo}>
      <Icon {...props} />
    </ThemeContext>,
  );
  const svg = container.querySelector('svg') as SVGSVGElement;
  const [width, height, fill] = ['width', 'height', 'fill'].map((name) => svg.getAttribute(name));
  const parts = [...svg.querySelectorAll('path, polygon')];
  // A path keeps its shape in d, a polygon in points. With no parts the outline is an empty
  // string.
  const outline = parts.map((part) => part.getAttribute('d') ?? part.getAttribute('points')).join('');
  return { area: `${width}x${height}`, fill, outline };
}

test('every glyph is a drawing', () => {
  expect(glyphs.size).toBe(150);
  // Filtering names instead of counting makes a failure list the glyphs whose outlines are too
  // short.
  expect([...glyphs.keys()].filter((name) => draw({ name }).outline.length < 40)).toEqual([]);
});

// Plain objects inherit the first two names, so a lookup in one would find something.
test.each(['constructor', '__proto__', 'addEmoji', '', null, undefined])(
  'the name %p draws nothing',
  (name) => {
    expect(draw({ name: serverIcon(name) })).toMatchObject({ area: '20x20', outline: '' });
  },
);

test('an icon has the size and colour asked for, else 20 points and the colour of texts', () => {
  expect(draw({ name: 'bell' })).toMatchObject({ area: '20x20', fill: '#252829' });
  expect(draw({ name: 'bell', width: 40 })).toMatchObject({ area: '40x20' });
  expect(draw({ name: 'bell', size: 16, height: 24, fill: 'red' })).toMatchObject({
    area: '16x24',
    fill: 'red',
  });
});
