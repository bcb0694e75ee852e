import { action } from 'mobx';
import { Api } from '@/api/Api';
import { MediaServiceApi } from '@/api/MediaServiceApi';
import { forgetUnsaved } from '@/core/tools/Unsaved';
import { ListedCardStore } from '@/models/cards/ListedCardStore';
import { UntouchableStore } from '@/models/cards/UntouchableStore';
import { UserPassStore } from '@/models/cards/UserPassStore';
import { ConnectionStore } from '@/models/fans/ConnectionStore';
import { EmojiUsageStore } from '@/models/fans/EmojiUsageStore';
import { MessageChannelStore } from '@/models/fans/MessageChannelStore';
import { PlayStore } from '@/models/sports/PlayStore';
import { SignupStore } from './SignupStore';

/** What belongs to whoever is signed in and is not kept by user id. */
export const GlobalUserStore = {
  /** Nothing of one account may show, or be sent, under the next. */
  Clear: action('GlobalUserStore.Clear', () => {
    SignupStore.Clear();
    forgetUnsaved();
    EmojiUsageStore.Clear();
    PlayStore.ownScores = {};
    MessageChannelStore.Clear();
    MessageChannelStore.SetMessageChannelRequestCount(0);
    UserPassStore.Clear();
    UntouchableStore.Clear();
    ListedCardStore.Clear();
    ConnectionStore.Clear();
    Api.ClearAuthInfo();
    MediaServiceApi.ClearAuthInfo();
  }),
};
