// Large: in the app only `EmojiStore` imports this, and not before an emoji has to be looked up.
import { AllEmojis, type Emoji, type EmojiCategory, StandardCategoryEmojiId } from './Emojis';
import { EmojiTable, type EmojiTableRow } from './EmojiTable';

/**
 * Turns a positional row of the table into an object. Whatever follows the priority is a short
 * code, and the name is added after the codes, so a search through the tags finds it too; a row
 * without codes still gets one tag.
 */
function toEmoji([id, name, unicode, priority, ...codes]: EmojiTableRow): Emoji {
  return { id, name, tags: [...codes, name], priority, unicode };
}

function kind(category: string, categoryEmojiId: string, rows: EmojiTableRow[]): EmojiCategory {
  return { category, categoryEmojiId, emojis: rows.map(toEmoji) };
}

/**
 * Falls back to the first row's id when the name is gone, so a remade table still yields an icon.
 * The rows must not be empty.
 */
const idOf = (rows: EmojiTableRow[], name: string) => rows.find((row) => row[1] === name)?.[0] ?? rows[0][0];

const { people, nature, food, activities, travel, objects, symbols, flags } = EmojiTable;

/** Each emoji stands in one of these. */
const kinds = [
  kind('Smileys & People', AllEmojis.Smile, people),
  kind('Animals & Nature', AllEmojis.Goat, nature),
  kind('Food & Drink', idOf(food, 'hamburger'), food),
  kind('Activities', AllEmojis.Trophy, activities),
  kind('Travel & Places', AllEmojis.Plane, travel),
  kind('Objects', idOf(objects, 'light_bulb'), objects),
  kind('Symbols', idOf(symbols, 'red_heart'), symbols),
  kind('Flags', idOf(flags, 'chequered_flag'), flags),
];

/**
 * Covers the emojis of all the kinds, so it has to be built after them. If a name stood twice, the
 * later emoji would win.
 */
const byName = new Map(kinds.flatMap(({ emojis }) => emojis).map((emoji) => [emoji.name, emoji]));

/**
 * Splits at any run of whitespace, so the lists below may wrap over lines. An unknown name adds
 * nothing and raises no error; the test's counts reveal it.
 */
const named = (names: string) => names.split(/\s+/).flatMap((name) => byName.get(name) ?? []);

/**
 * The five selections come first, which the test relies on, and then the kinds. An emoji in a
 * selection is the same object as in its kind. NHL names no icon, so its first emoji, `nose`,
 * serves.
 */
export const EmojiCatalogue: readonly EmojiCategory[] = [
  {
    category: 'Standard',
    categoryEmojiId: StandardCategoryEmojiId,
    emojis: named(`grinning_face grinning_face_with_sweat face_with_tears_of_joy thinking_face cold_face
      exploding_head frowning_face flushed_face loudly_crying_face face_with_steam_from_nose pouting_face skull
      pile_of_poo broken_heart hundred_points folded_hands brain eyes goat airplane fire money_with_wings`),
  },
  {
    category: 'NBA',
    sport: 'nba',
    categoryEmojiId: AllEmojis.Basketball,
    emojis: named(`alien sweat_droplets cook snowboarder classical_building crystal_ball club_suit joker crown
      flag_greece`),
  },
  {
    category: 'NFL',
    sport: 'nfl',
    categoryEmojiId: AllEmojis.Football,
    emojis: named(`grinning_face red_heart princess man_running leopard ewe house rocket light_bulb
      large_brown_circle`),
  },
  {
    category: 'MLB',
    sport: 'mlb',
    categoryEmojiId: AllEmojis.Baseball,
    emojis: named(`ok_hand man_judge fish french_fries beverage_box fishing_pole musical_notes
      camera_with_flash latin_cross free_button`),
  },
  {
    category: 'NHL',
    sport: 'nhl',
    emojis: named(`nose boy man_with_white_cane men_holding_hands cactus maple_leaf bread spaghetti
      boxing_glove star_of_david`),
  },
  ...kinds,
];
