import debounce from 'es-toolkit/compat/debounce';
import { action, computed, observable, observableRef, runInAction } from 'mobx';
import { Api } from '@/api/Api';
import type { MentionedUser } from '@/api/records/users';
import type { Emoji } from '@/constants/Emojis';
import { InlineTypes } from '@/constants/SharedConstants';
import { EmojiStore } from '@/models/fans/EmojiStore';
import type { InlineInfo } from './inlineText';

const SearchDelayMs = 200;
const MaxEmojis = 20;

/** The people or emojis that fit the word being typed. */
export class SuggestionSearch {
  @observableRef accessor inlineInfo: InlineInfo | null = null;
  /** A search for people is waiting or running. */
  @observable accessor isLoading = false;
  @observableRef private accessor mentionSuggestions: readonly MentionedUser[] = [];

  /** Those of the last search stay while the next one runs. */
  @computed get mentions() {
    return this.inlineInfo?.type === InlineTypes.Mention ? this.mentionSuggestions : [];
  }

  @computed get emojis(): readonly Emoji[] {
    return this.inlineInfo?.type === InlineTypes.Emoji ? EmojiStore.SearchEmojis.slice(0, MaxEmojis) : [];
  }

  /** Null ends the search, and gives the emoji store its whole list back. */
  @action follow(inlineInfo: InlineInfo | null) {
    const isEmoji = inlineInfo?.type === InlineTypes.Emoji;
    const wasEmoji = this.inlineInfo?.type === InlineTypes.Emoji;
    this.inlineInfo = inlineInfo;
    this.isLoading = inlineInfo !== null && !isEmoji;
    EmojiStore.SetQuery(isEmoji ? inlineInfo.value : '');
    if (isEmoji && !wasEmoji) void EmojiStore.CheckLoadMemeEmojis();
    if (inlineInfo && !isEmoji) {
      this.loadMentions(inlineInfo);
    } else {
      this.loadMentions.cancel();
      this.mentionSuggestions = [];
    }
  }

  private loadMentions = debounce(async (asked: InlineInfo) => {
    // Suggestions are a help, and nothing to complain about when they fail.
    const users = await Api.User.SearchMentions({ query: asked.value }).catch(() => null);
    if (this.inlineInfo !== asked) return;
    runInAction(() => {
      this.mentionSuggestions = users ?? this.mentionSuggestions;
      this.isLoading = false;
    });
  }, SearchDelayMs);
}
