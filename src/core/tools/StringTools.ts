import { firstSign } from './firstSign';

const Magnitudes = [
  { size: 1e12, letter: 't' },
  { size: 1e9, letter: 'b' },
  { size: 1e6, letter: 'm' },
  { size: 1e3, letter: 'k' },
];

const PunctuationStart = /^[!-/:-@[-`{-~]+/;
const RandomCharacters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

interface PluralizeOptions {
  /** The number to suit; `amount` is another name for it. */
  count?: number | string;
  amount?: number | string;
  label: string;
  /** For a noun that does not simply take an "s". */
  pluralLabel?: string | null;
}

/** Short English texts for numbers and words. The test holds every rule as a table of cases. */
export class StringTools {
  /**
   * A count for tight places: 999, 1.2k, 14.7k, 123k, 5m. Large counts are cut, not rounded, so that nobody
   * reads more karma or currency than there is. Letters are small; a caller that wants capitals makes them.
   */
  static GetNumberAbbreviation(value: number | string): string {
    const number = Math.round((Number(value) || 0) * 10) / 10;
    const amount = Math.abs(number);
    const magnitude = Magnitudes.find(({ size }) => amount >= size);
    if (!magnitude) return String(number || 0);

    const { size, letter } = magnitude;
    const shown = amount >= 100 * size ? Math.floor(amount / size) : Math.floor(amount / (size / 10)) / 10;
    return `${number < 0 ? '-' : ''}${shown}${letter}`;
  }

  /** 1,234 and -1,234; fractions are rounded. */
  static AddCommaToInteger(value: number | string): string {
    return StringTools.AddComma(Math.round(Number(value)) || 0);
  }

  /** 1,234.5 and whatever else follows the integer, as it comes. */
  static AddComma(value: number | string): string {
    return String(value).replace(/^-?\d+/, (integer) => integer.replace(/\B(?=(\d{3})+$)/g, ','));
  }

  /** 1,234th */
  static AddCommaAndOrdinalToInteger(value: number): string {
    return StringTools.AddCommaToInteger(value) + StringTools.GetOrdinal(value);
  }

  /** 1st, 2nd, 11th */
  static GetNumberWithOrdinal(value: number): string {
    return value + StringTools.GetOrdinal(value);
  }

  /** The suffix alone: st, nd, rd or th. */
  static GetOrdinal(value: number): string {
    const lastTwo = Math.abs(value) % 100;
    if (lastTwo >= 11 && lastTwo <= 13) return 'th';
    return ['th', 'st', 'nd', 'rd'][lastTwo % 10] ?? 'th';
  }

  /** The noun alone, in the form that suits the number; the caller puts the number before it. */
  static Pluralize({ count, amount, label, pluralLabel }: PluralizeOptions): string {
    return Number(count ?? amount) === 1 ? label : pluralLabel || `${label}s`;
  }

  /** Only the first letter changes: names and abbreviations further on keep their capitals. */
  static Capitalize(text: string): string {
    return text.charAt(0).toUpperCase() + text.slice(1);
  }

  /** The digits of a clock: 07. A running clock's fraction is cut off. */
  static PadNumber(value: number | string, width = 2): string {
    return String(Math.floor(Number(value) || 0)).padStart(width, '0');
  }

  /** In whole percent; nothing of nothing is 0. */
  static GetPercentage(part: number, total: number): number {
    return total > 0 ? Math.round((part / total) * 100) : 0;
  }

  static GetCommaSeparatedList(tags: readonly { name: string }[]): string {
    return tags.map((tag) => tag.name).join(', ');
  }

  /** The initials of a name's first two words, for a tile without a picture. */
  static GetAbbreviation(name: string): string {
    return name
      .split(/\s+/)
      .map((word) => word.replace(PunctuationStart, ''))
      .filter(Boolean)
      .slice(0, 2)
      .map((word) => firstSign(word).toUpperCase())
      .join('');
  }

  /** Letters and digits, to tell one thing from the next; not for secrets. */
  static GetRandomString(length: number): string {
    let text = '';
    while (text.length < length) {
      text += RandomCharacters.charAt(Math.floor(Math.random() * RandomCharacters.length));
    }
    return text;
  }
}
