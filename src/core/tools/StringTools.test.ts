/*
 * Each row holds a title, the result of a call and the value expected. The calls run while the
 * table is built, before the first test starts, so one that throws stops the whole table rather
 * than failing its own row. Large counts are cut to what is shown: 1,999 holds 19 full hundreds
 * and gives 1.9k. Words that are nothing but punctuation drop out before the first two are taken,
 * so "(Sun) & Moon" gives SM. The ordinals have a test of their own, where neighbouring numbers
 * stand side by side.
 */
import { StringTools } from './StringTools';

// The rules that every screen's counts, ranks and nouns follow.
test.each<[string, string | number, string | number]>([
  ['abbreviation: small counts stay whole', StringTools.GetNumberAbbreviation(999), '999'],
  ['abbreviation: a count that arrives as text', StringTools.GetNumberAbbreviation('0'), '0'],
  ['abbreviation: no ".0"', StringTools.GetNumberAbbreviation(1000), '1k'],
  ['abbreviation: one decimal', StringTools.GetNumberAbbreviation(14_700), '14.7k'],
  ['abbreviation: cut, not rounded up', StringTools.GetNumberAbbreviation(1_999), '1.9k'],
  ['abbreviation: never "1000k"', StringTools.GetNumberAbbreviation(999_999), '999k'],
  ['abbreviation: no decimal from 100 on', StringTools.GetNumberAbbreviation(123_456), '123k'],
  ['abbreviation: millions', StringTools.GetNumberAbbreviation(2_345_678), '2.3m'],
  ['abbreviation: billions', StringTools.GetNumberAbbreviation(1e9), '1b'],
  ['abbreviation: karma lost', StringTools.GetNumberAbbreviation(-1_250), '-1.2k'],
  ['abbreviation: sums of fractions', StringTools.GetNumberAbbreviation(0.1 + 0.2), '0.3'],
  ['commas: below a thousand', StringTools.AddCommaToInteger(999), '999'],
  ['commas: every three digits', StringTools.AddCommaToInteger(1_234_567), '1,234,567'],
  ['commas: negative', StringTools.AddCommaToInteger(-123_456), '-123,456'],
  ['commas: fraction', StringTools.AddCommaToInteger(1233.9999), '1,234'],
  ['commas: a fraction that is kept', StringTools.AddComma('-1234.5678'), '-1,234.5678'],
  ['commas: no "-0"', StringTools.AddCommaToInteger(-0.2), '0'],
  ['commas and ordinal', StringTools.AddCommaAndOrdinalToInteger(1_012), '1,012th'],
  ['ordinal alone', StringTools.GetOrdinal(1_003), 'rd'],
  ['plural of 1', StringTools.Pluralize({ count: 1, label: 'pull' }), 'pull'],
  ['plural of 0', StringTools.Pluralize({ count: 0, label: 'pull' }), 'pulls'],
  ['plural by amount', StringTools.Pluralize({ amount: 1, label: 'out' }), 'out'],
  [
    'plural, irregular',
    StringTools.Pluralize({ count: 2, label: 'reply', pluralLabel: 'replies' }),
    'replies',
  ],
  ['capital first letter only', StringTools.Capitalize('home runs by MLB team'), 'Home runs by MLB team'],
  ['clock digits', StringTools.PadNumber(7), '07'],
  ['clock digits, full', StringTools.PadNumber(42), '42'],
  ['clock digits of a fraction', StringTools.PadNumber(5.9), '05'],
  ['wider padding', StringTools.PadNumber(7, 3), '007'],
  ['percentage', StringTools.GetPercentage(2, 3), 67],
  ['percentage without votes', StringTools.GetPercentage(0, 0), 0],
  ['list of tags', StringTools.GetCommaSeparatedList([{ name: 'Dunk' }, { name: 'Clutch' }]), 'Dunk, Clutch'],
  ['initials', StringTools.GetAbbreviation('lakers Nation of LA'), 'LN'],
  ['initials of one word', StringTools.GetAbbreviation(' Hoopers '), 'H'],
  ['initials skip punctuation', StringTools.GetAbbreviation('(Sun) & Moon'), 'SM'],
  ['initials keep an emoji whole', StringTools.GetAbbreviation('🏀 fans'), '🏀F'],
  ['initials keep a family and a flag whole', StringTools.GetAbbreviation('👨‍👩‍👧👍🏽 🇩🇪🇫🇷'), '👨‍👩‍👧🇩🇪'],
  ['random text', StringTools.GetRandomString(12).length, 12],
])('%s', (_rule, actual, expected) => {
  // `toBe` tells 67 from "67", so a row also fixes whether its method returns a number or text;
  // random text is checked by length alone.
  expect(actual).toBe(expected);
});

test('ordinals', () => {
  // 11, 12, 13, 111 and 112 end in 11 to 13 and take "th" before the last digit is looked at; 101
  // leaves 1 after the hundred and takes "st".
  const numbers = [0, 1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 101, 111, 112];
  // The method is handed to `map` without its class, which works because it calls `StringTools` by
  // name, not through `this`.
  expect(numbers.map(StringTools.GetNumberWithOrdinal).join(' ')).toBe(
    '0th 1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 23rd 101st 111th 112th',
  );
});
