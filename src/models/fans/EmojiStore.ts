import { compact, uniq, uniqBy } from 'es-toolkit';
import {
  actionBound,
  computed,
  computedStruct,
  observable,
  observableRef,
  onBecomeObserved,
  runInAction,
} from 'mobx';
import { Api } from '@/api/Api';
import {
  AllEmojis,
  BuiltInMemeEmojis,
  type Emoji,
  type EmojiCategory,
  NumFavoriteEmojis,
} from '@/constants/Emojis';
import { EmojiModifiers } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { StorageEnabled, type StorageMembers } from '@/core/stores/StorageEnabled';
import { WindowStore } from '@/core/stores/WindowStore';
import { inSmallLetters } from '@/core/tools/inSmallLetters';
import { type EmojiGridRow, EmojiTools } from './EmojiTools';

interface MemeEmojis {
  emojis?: readonly Emoji[] | null;
  version: number;
}

export const FavoritesCategory = 'Favorites';

/** Names alone do not load the catalogue while the app starts. */
const NamesAfterMs = 3000;

const CellWidth = 32;
const RowMargins = 16;

/**
 * Every emoji that can be chosen: the catalogue, and each account's favourites and memes, which the device keeps.
 * The catalogue is large. It loads when a view first reads something made of it, and until then counts as empty.
 */
class EmojiStoreClass {
  @observable accessor modifier: EmojiModifiers = EmojiModifiers.Default;
  @observable accessor query = '';
  @observableRef accessor memeEmojisByUser: Readonly<Record<string, MemeEmojis | undefined>> = {};
  @observableRef accessor favoriteEmojisByUser: Readonly<Record<string, readonly string[] | undefined>> = {};
  @observable accessor currentMemeEmojiVersion: number | null = null;
  @observableRef accessor catalogue: readonly EmojiCategory[] | null = null;
  @observable accessor hasCatalogueFailed = false;
  @observable accessor offersNames = false;

  constructor() {
    onBecomeObserved(this, 'catalogue', () => Promise.resolve().then(this.LoadCatalogue));
    onBecomeObserved(this, 'offersNames', () => setTimeout(this.offerNames, NamesAfterMs));
  }

  @actionBound async LoadCatalogue() {
    if (this.catalogue) return;
    this.hasCatalogueFailed = false;
    const loaded = await import('@/constants/EmojiCatalogue').catch(() => null);
    runInAction(() => {
      this.catalogue ??= loaded?.EmojiCatalogue ?? null;
      this.hasCatalogueFailed = !this.catalogue;
    });
  }

  @actionBound private offerNames() {
    this.offersNames = true;
  }

  @actionBound SetModifier(modifier: EmojiModifiers) {
    this.modifier = modifier;
    return modifier;
  }

  @actionBound SetQuery(query: string) {
    this.query = query;
    return query;
  }

  @actionBound SetMemeEmojisForUser({ userId, emojis, version }: MemeEmojis & { userId: string }) {
    this.memeEmojisByUser = { ...this.memeEmojisByUser, [userId]: { emojis, version } };
  }

  /** What the server holds now: an older list is loaded again. */
  @actionBound SetCurrentMemeEmojiVersion(version: number) {
    this.currentMemeEmojiVersion = version;
    return version;
  }

  /** It goes to the end; of a full list, the last gives way. */
  @actionBound AddFavoriteEmoji({ emojiId }: { emojiId: string }) {
    const others = this.FavoriteEmojiIds.filter((id) => id !== emojiId);
    this.setFavorites([...others.slice(0, NumFavoriteEmojis - 1), emojiId]);
  }

  @actionBound RemoveFavoriteEmoji({ emojiId }: { emojiId: string }) {
    this.setFavorites(this.FavoriteEmojiIds.filter((id) => id !== emojiId));
  }

  private setFavorites(ids: string[]) {
    const userId = AuthStore.UserId;
    if (userId) this.favoriteEmojisByUser = { ...this.favoriteEmojisByUser, [userId]: ids };
  }

  /** Never fails: the list at hand serves until the next try. */
  @actionBound async CheckLoadMemeEmojis() {
    const userId = AuthStore.UserId;
    const held = this.CurrentEmojiMemeVersionForActiveUser;
    if (!userId || !this.currentMemeEmojiVersion) return;
    if (AppConfig.IsProd && this.currentMemeEmojiVersion === held) return;
    const answer = await Api.User.GetMemeEmojis({ currentMemeEmojiVersion: held }).catch(() => null);
    if (!answer) return;
    this.SetMemeEmojisForUser({ userId, emojis: answer.memeEmojis, version: answer.memeEmojiVersion });
  }

  @computed get Modifier() {
    return this.modifier;
  }

  private get memeEntry() {
    return this.memeEmojisByUser[AuthStore.UserId ?? ''];
  }

  @computedStruct get MemeEmojis(): readonly Emoji[] {
    return this.memeEntry ? (this.memeEntry.emojis ?? []) : BuiltInMemeEmojis;
  }

  @computed get CurrentEmojiMemeVersionForActiveUser() {
    return this.memeEntry?.version ?? 0;
  }

  /** Oldest first. */
  @computedStruct get FavoriteEmojiIds(): string[] {
    return uniq(compact(this.favoriteEmojisByUser[AuthStore.UserId ?? ''] ?? []));
  }

  /** A meme that the server no longer offers is left out, but stays stored. */
  @computedStruct get FavoriteEmojis(): Emoji[] {
    return compact(this.FavoriteEmojiIds.map((id) => this.emojisById.get(id)));
  }

  @computedStruct get EmojiMemeCategories(): EmojiCategory[] {
    const isShown = this.MemeEmojis.length > 0 && AuthStore.ShowThirdPartyContent;
    return isShown ? [{ category: 'Meme', emojis: this.MemeEmojis }] : [];
  }

  @computedStruct get EmojiCategories(): EmojiCategory[] {
    return [...this.EmojiMemeCategories, ...(this.catalogue ?? [])];
  }

  @computedStruct get EmojiCategoriesWithFavorites(): EmojiCategory[] {
    return [
      { category: FavoritesCategory, emojis: this.FavoriteEmojis, categoryEmojiId: AllEmojis.Star },
      ...this.EmojiCategories,
    ];
  }

  /** Some stand in several categories, and so several times here. */
  @computed get AllEmojis(): Emoji[] {
    return this.EmojiCategories.flatMap(({ emojis }) => emojis);
  }

  @computed private get distinctEmojis() {
    return uniqBy(this.AllEmojis, ({ id }) => id);
  }

  @computed private get emojisById() {
    return new Map(this.distinctEmojis.map((emoji) => [emoji.id, emoji]));
  }

  /** For screen readers, which can do without it until it is known. */
  NameOf(emojiId: string) {
    return this.offersNames ? this.emojisById.get(emojiId)?.name.replaceAll('_', ' ') : undefined;
  }

  /** A meme that is also a favourite stands twice. */
  @computedStruct get FrequentEmojis(): Emoji[] {
    return [...this.FavoriteEmojis, ...this.MemeEmojis].slice(0, NumFavoriteEmojis);
  }

  /** An id is enough to draw an emoji: favourites do not wait for the catalogue here. */
  @computedStruct get FrequentEmojiIds(): string[] {
    const waiting = this.FavoriteEmojiIds.length > 0 && !this.catalogue;
    const favorites = waiting ? this.FavoriteEmojiIds : this.FavoriteEmojis.map(({ id }) => id);
    return [...favorites, ...this.MemeEmojis.map(({ id }) => id)].slice(0, NumFavoriteEmojis);
  }

  @computed get ParsedQuery() {
    return inSmallLetters(this.query.trim());
  }

  @computed get IsSearching() {
    return this.ParsedQuery !== '';
  }

  @computedStruct get SearchEmojis(): Emoji[] {
    return this.distinctEmojis.filter(EmojiTools.GetEmojiFilter(this.modifier, this.ParsedQuery));
  }

  @computed get EmojisPerRow() {
    return Math.max(1, Math.floor((WindowStore.Width - RowMargins) / CellWidth));
  }

  private get grid() {
    return { modifier: this.modifier, emojisPerRow: this.EmojisPerRow };
  }

  @computedStruct get DefaultRows(): EmojiGridRow[] {
    const baseEmojis = AuthStore.UserId ? this.EmojiCategoriesWithFavorites : this.EmojiCategories;
    return EmojiTools.GetAllEmojiSelectorRows({ ...this.grid, baseEmojis });
  }

  @computedStruct get RowsWithoutFavorites(): EmojiGridRow[] {
    return EmojiTools.GetAllEmojiSelectorRows({ ...this.grid, baseEmojis: this.EmojiCategories });
  }

  @computed get SearchRows(): EmojiGridRow[] {
    return EmojiTools.GetEmojiSelectorRows({ ...this.grid, emojis: this.SearchEmojis, preFiltered: true });
  }

  /** For the composer's picker: what the word being typed finds. A draft that ends in ":)" finds nothing. */
  @computed get Rows(): EmojiGridRow[] {
    return this.IsSearching && this.SearchRows.length > 0 ? this.SearchRows : this.DefaultRows;
  }
}
interface EmojiStoreClass extends StorageMembers {}

export const EmojiStore = new (StorageEnabled<EmojiStoreClass>([
  { key: 'memeEmojisByUser', defaultValue: {}, isCopy: true },
  { key: 'favoriteEmojisByUser', defaultValue: {} },
  { key: 'currentMemeEmojiVersion', defaultValue: null, isValid: Number.isFinite },
])(EmojiStoreClass))();
