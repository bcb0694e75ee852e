/*
 * Fetches the user's pulls, stores them for rendering and sets the badge count to their number.
 * The fetch and its handler share the key Default, which pairs the answer with the code that takes
 * it.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { CardPullInfo } from '@/api/records/cards';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ActivityStore } from '@/core/stores/ActivityStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { Loaded } from '@/ui/feedback/Loaded';
import { CardPulls } from './CardPulls';

/** The cards that were granted to the user and are still face down. */
@FetchEnabled
@observer
export class UserCardPullsScreen extends ScreenComponent<ScreenProps<'UserCardPulls'>> {
  @observableRef private accessor info: CardPullInfo | null = null;

  Fetch = {
    Default: () => Api.Collecting.GetCardPullInfo(),
  };

  HandleFetch: FetchHandlers<UserCardPullsScreen> = {
    Default: ({ info }) => {
      this.info = info;
      // Corrects a stale badge on each load; reveals then count down from here.
      ActivityStore.SetCardPullCount(info.pulls?.length);
    },
  };

  override render() {
    // The info is null until the handler has run, and nothing is drawn for it.
    return <Loaded load={this.Load()}>{() => this.info && <CardPulls info={this.info} />}</Loaded>;
  }
}
