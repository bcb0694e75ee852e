// Writes src/constants/EmojiTable.ts from the Unicode data of `emojibase-data`: `npm run emojis`.
import { createHash } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import data from 'emojibase-data/en/data.json';
import github from 'emojibase-data/en/shortcodes/github.json';
import iamcal from 'emojibase-data/en/shortcodes/iamcal.json';
import groups from 'emojibase-data/meta/groups.json';
import { deburr, groupBy, uniq } from 'es-toolkit';
import { fixedIds } from './fixedIds';

/**
 * Entries from a later emoji version are left out. Raising this adds rows and moves up the
 * priority of those that come after them, as priorities are counted over the whole list.
 */
const UnicodeVersion = 14;

/** Where the standard's label makes no name of letters alone, or the service knows another. */
const names: Record<string, string> = {
  'enraged face': 'pouting_face',
  'brown circle': 'large_brown_circle',
  '1st place medal': 'first_place_medal',
  '2nd place medal': 'second_place_medal',
  '3rd place medal': 'third_place_medal',
  'pool 8 ball': 'pool_eight_ball',
  'keycap: #': 'keycap_number_sign',
  'keycap: *': 'keycap_asterisk',
  ...Object.fromEntries(
    words('zero one two three four five six seven eight nine ten').map((word, digit) => [
      `keycap: ${digit}`,
      `keycap_${word}`,
    ]),
  ),
};

/** The emojis that stand elsewhere than the rest of their kind. */
const strays = {
  people: words('kiss_mark closed_umbrella jack_o_lantern briefcase'),
  nature: words('christmas_tree sparkles tanabata_tree pine_decoration bubbles'),
  activities: words('person_in_suit_levitating person_climbing man_climbing woman_climbing'),
  travel: words('milky_way umbrella_on_ground'),
  objects: words('shopping_bags prayer_beads gem_stone thermometer hole bomb love_letter'),
  symbols: words('cyclone'),
};

/** By the standard's subgroup; the first match holds. */
const kinds: [kind: string, subgroup: RegExp][] = [
  ['activities', /^(person-sport|person-resting|event|award|sport|game|arts)/],
  ['people', /^(face|cat-face|hand|body|person|family|clothing)/],
  ['nature', /^(monkey|animal|plant|sky)/],
  ['food', /^(food|drink|dishware)/],
  ['travel', /^(place|transport-(ground|water|air)|hotel|time)/],
  ['flags', /flag$/],
  ['symbols', /^(emotion|transport-sign|warning|arrow|religion|zodiac|av-|gender|math|punct|currency)/],
  ['symbols', /^(other-symbol|keycap|alphanum|geometric)/],
];

function words(text: string) {
  return text.split(' ');
}

/**
 * Makes a name of lower-case letters and underscores, as "Man’s shoe" gives mans_shoe. Digits are
 * lost on the way: "keycap: 1" and "keycap: 2" would both end as keycap, so labels like these need
 * an entry in `names`, under the exact label.
 */
function nameOf(label: string) {
  // The apostrophe goes before the letters are matched, or "man’s" would fall apart into man_s.
  const plain = deburr(label).toLowerCase().replaceAll('’', '').replaceAll('&', 'and');
  return names[label] ?? plain.match(/[a-z]+/g)?.join('_') ?? '';
}

/**
 * A stray is found by its name, and only then do the patterns see the subgroup. Their order
 * counts: person-sport is taken by activities before the wider "person" of people can match. What
 * nothing matches becomes an object.
 */
function kindOf(name: string, subgroup: string) {
  const stray = Object.entries(strays).find(([, members]) => members.includes(name));
  return (stray ?? kinds.find(([, pattern]) => pattern.test(subgroup)))?.[0] ?? 'objects';
}

/**
 * The subgroup's number is exchanged for its key, which the filters and `kinds` read. Sorting has
 * to come before the rows are made, since priorities are counted in this order.
 */
const standard = data
  .filter(({ version, order }) => version <= UnicodeVersion && order !== undefined)
  .map((emoji) => ({ ...emoji, subgroup: groups.subgroups[emoji.subgroup ?? 0] }))
  .filter(({ subgroup }) => subgroup !== 'skin-tone' && subgroup !== 'hair-style')
  .sort((one, other) => Number(one.order) - Number(other.order));

/**
 * Counts on through the map below, leaving room for skin variants: an emoji at 10 with five skins
 * is followed by one at 16.
 */
let place = 0;
const emojis = standard.map(({ label, hexcode, emoji, type, subgroup, skins = [] }) => {
  // The name is also the key to `fixedIds` and `strays`. A changed name can miss its fixed id and
  // fall back to the hash, which gives the emoji another id.
  const name = nameOf(label);
  // Favourites and reactions store the id: what goes into this hash may never change.
  const id = fixedIds[name] ?? createHash('md5').update(hexcode).digest('hex');
  // The data adds the variation selector also to what is drawn as an emoji without it.
  const unicode = type === 1 && !hexcode.includes('-') ? emoji.replace('\uFE0F', '') : emoji;
  // Either source may hold one code, a list or nothing for an emoji, and `flat` makes one list of
  // them. With the name wave, "wave" and ["wave", "hello"] leave just hello.
  const codes = uniq([iamcal[hexcode] ?? [], github[hexcode] ?? []].flat()).filter((code) => code !== name);
  const priority = place;
  place += 1 + skins.length;
  // The order of the row is that of `EmojiTableRow` in the text written below; change both
  // together.
  return { kind: kindOf(name, subgroup), row: [id, name, unicode, priority, ...codes] };
});

/**
 * Grouping keeps the order of the emojis, so priorities rise within each kind.
 */
const sections = Object.entries(groupBy(emojis, ({ kind }) => kind)).map(([kind, members]) => {
  const rows = members.map(({ row }) => `    ${JSON.stringify(row)},\n`);
  return `  ${kind}: [\n${rows.join('')}  ],\n`;
});

/**
 * This path and the one written to are relative, so the script has to run from the root of the
 * project.
 */
const licence = readFileSync('node_modules/emojibase-data/LICENSE', 'utf8').trim();

// The union of kinds comes from the same emojis as the sections, so a kind without any emoji is
// missing from both and the record stays complete.
writeFileSync(
  'src/constants/EmojiTable.ts',
  `// Written by \`npm run emojis\`: change scripts/emojis/, not this file.

/*
Made from Emojibase (https://emojibase.dev).

${licence}
*/

export type EmojiTableRow = [id: string, name: string, unicode: string, priority: number, ...codes: string[]];

type Kind = ${uniq(emojis.map(({ kind }) => `'${kind}'`)).join(' | ')};

// biome-ignore format: one emoji a line.
export const EmojiTable: Record<Kind, EmojiTableRow[]> = {
${sections.join('')}};
`,
);
