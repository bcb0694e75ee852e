/*
 * Turns emojis into the flat list of rows that a picker grid shows. Categories become a header
 * followed by lines of at most emojisPerRow emojis, and both the category view and search results
 * go through the same line builder. Nothing is kept between calls, so the same options give equal
 * rows.
 */
import { chunk } from 'es-toolkit';
import type { Emoji, EmojiCategory } from '@/constants/Emojis';
import { EmojiModifiers } from '@/constants/SharedConstants';

export interface EmojiHeaderRow {
  type: 'Category';
  id: string;
  name: string;
  categoryEmojiId: string;
  /** How many. */
  hasEmojis: number;
}

interface EmojiLineRow {
  type: 'Row';
  /** That of its first emoji, which may open a line in another category too. */
  id: string;
  /** None among search results. */
  category?: string;
  emojis: readonly Emoji[];
}

export type EmojiGridRow = EmojiHeaderRow | EmojiLineRow | { type: 'Empty'; emojis: readonly [] };

interface GridOptions {
  modifier: EmojiModifiers;
  emojisPerRow: number;
}

interface LineOptions extends GridOptions {
  emojis: readonly Emoji[];
  category?: string;
  preFiltered?: boolean;
  query?: string | null;
}

export class EmojiTools {
  /** Each category's header, followed by its lines. */
  static GetAllEmojiSelectorRows(options: GridOptions & { baseEmojis: readonly EmojiCategory[] }) {
    const { baseEmojis, ...grid } = options;
    // The default icon reads the first emoji, so an empty category has to bring its own
    // categoryEmojiId. The header counts the emojis before the skin tone filter.
    return baseEmojis.flatMap(({ category, emojis, categoryEmojiId = emojis[0].id }): EmojiGridRow[] => [
      { type: 'Category', id: category, name: category, categoryEmojiId, hasEmojis: emojis.length },
      ...(emojis.length > 0
        ? EmojiTools.GetEmojiSelectorRows({ ...grid, emojis, category })
        : ([{ type: 'Empty', emojis: [] }] as const)),
    ]);
  }

  static GetEmojiSelectorRows(options: LineOptions): EmojiLineRow[] {
    const { emojis, modifier, emojisPerRow, category, preFiltered, query } = options;
    // With preFiltered set, both the query and the modifier are ignored here.
    const shown = preFiltered ? emojis : emojis.filter(EmojiTools.GetEmojiFilter(modifier, query));
    // With 8 in a row, 20 emojis give lines of 8, 8 and 4. An empty list gives no lines, so
    // line[0] exists in each; emojisPerRow must be a whole number above zero.
    return chunk(shown, emojisPerRow).map((line) => ({
      type: 'Row',
      id: line[0].id,
      category,
      emojis: line,
    }));
  }

  /** `query` is in lower case, as names and tags are. */
  static GetEmojiFilter(modifier: EmojiModifiers, query?: string | null) {
    const isFound = ({ name, tags }: Emoji) =>
      !query || name.includes(query) || Boolean(tags?.some((tag) => tag.includes(query)));
    // Without a list of modifiers, a modifiable emoji passes for the default tone only.
    const hasTone = ({ modifiable, modifiers }: Emoji) =>
      !modifiable || (modifiers ? modifiers.includes(modifier) : modifier === EmojiModifiers.Default);
    return (emoji: Emoji) => isFound(emoji) && hasTone(emoji);
  }
}
