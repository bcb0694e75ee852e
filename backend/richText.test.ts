/*
 * Checks which items a text is split into, that they give the same text again, and what remains of
 * it in a toast.
 */
import { linkTo, localSite } from './links';
import { toPlainText, toPreview, toRichText } from './richText';

const play = linkTo('Play', 7);

test.each([
  ['Called it, @mara.', 'Text Mention Text'],
  ['@mara🏀 @José', 'Mention Mention'],
  [':fire :fire', 'Emoji Emoji'],
  ['So good :fire right?', 'Text Emoji Text'],
  ['Mail me@club.example at 7:30', 'Text'],
  [':no_such_emoji', 'Text'],
  [play, 'KivoLink'],
  [`See ${play}/momentum, or ${localSite}/u/mara`, 'Text KivoLink Text KivoLink'],
  [`${localSite}/community`, 'Link'],
  [`https://club.example${new URL(play).pathname}`, 'Link'],
])('"%s" is %s, and reads back as it was written', (text, types) => {
  const content = toRichText(text);
  expect(content.nodes).toMatchObject([{ children: types.split(' ').map((type) => ({ type })) }]);
  // The items lose the space before a mention or an emoji, so this also shows that it is put back.
  expect(toPlainText(content)).toBe(text);
});

test.each([
  ['So good :fire, @mara!\nAt 7:30', 'So good 🔥, @mara! At 7:30'],
  [`:success See ${play} soon`, 'See soon'],
  [`${play} :success`, ''],
])('"%s" is "%s" in a toast', (text, preview) => {
  expect(toPreview(text)).toBe(preview);
});
