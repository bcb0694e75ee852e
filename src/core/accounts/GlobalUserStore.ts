import { action } from 'mobx';
import { Api } from '@/api/Api';
import { MediaServiceApi } from '@/api/MediaServiceApi';
import { EmojiUsageStore } from '@/models/EmojiUsageStore';
import { MessageChannelStore } from '@/models/MessageChannelStore';
import { UntouchableStore } from '@/models/UntouchableStore';
import { UserPassStore } from '@/models/UserPassStore';
import { SignupStore } from './SignupStore';

/** What belongs to whoever is signed in and is not kept by user id. */
export const GlobalUserStore = {
  /** Nothing of one account may show, or be sent, under the next. */
  Clear: action('GlobalUserStore.Clear', () => {
    SignupStore.Clear();
    EmojiUsageStore.Clear();
    MessageChannelStore.Clear();
    MessageChannelStore.SetMessageChannelRequestCount(0);
    UserPassStore.Clear();
    UntouchableStore.Clear();
    Api.ClearAuthInfo();
    MediaServiceApi.ClearAuthInfo();
  }),
};
