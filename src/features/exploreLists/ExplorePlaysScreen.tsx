/*
 * Shows plays page by page, for a whole sport or narrowed by the opener to a game, a player, a
 * team or a type of play. The frame supplies order and span to the request, the filter and the
 * feed. Loaded records become shared models in PlayStore before they are drawn.
 */
import { pick } from 'es-toolkit';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import { SportTypes } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import type { PlayModel } from '@/models/sports/PlayModel';
import { PlayStore } from '@/models/sports/PlayStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { PlayFeed } from '@/shared/feeds/PlayFeed';
import { ViewFrameSelector } from '@/shared/feeds/ViewFrameSelector';
import { PagedListView } from '@/ui/lists/PagedListView';
import { TimeFrame } from './TimeFrame';

/** The plays of a sport, or those of a player or a team in one game. */
@ContentRegistrationEnabled
@observer
export class ExplorePlaysScreen extends ScreenComponent<ScreenProps<'ExplorePlays'>> {
  /**
   * Must precede the frame and the list, which read it.
   */
  private readonly params = this.props.route.params ?? {};
  private readonly frame = new TimeFrame(this.params);

  private readonly plays = new PagedList({
    // These five keys narrow the list and stay fixed while the screen is open; view and span come
    // from the frame, which can change. The cursor pairs the last play's time with its value, and
    // both are undefined for the first page.
    request: ({ last }: Cursor<PlayModel>) =>
      Api.Explore.GetPlays({
        ...pick(this.params, ['gameId', 'playerId', 'secondaryPlayerId', 'teamId', 'playType']),
        sport: this.params.sport ?? SportTypes.All,
        ...this.frame.Chosen,
        before: last?.createdAt,
        beforeValue: last?.value,
      }),
    // Reactions arrive beside the plays, not inside them, so the store gets both from the same
    // reply.
    itemsOf: ({ plays, emojiUsages }) =>
      PlayStore.Process({ items: plays, emojiUsages, registrationId: this.ContentRegistrationId }),
    filter: () => this.frame.Chosen,
  });

  override render() {
    const { Chosen, Choose, AggregationType } = this.frame;
    // With a gameId there is no selector, so the frame stays as it was opened; it is still sent,
    // as Top and Day if the opener gave none.
    return (
      <>
        {!this.params.gameId && <ViewFrameSelector {...Chosen} onChange={Choose} />}
        <PagedListView list={this.plays} canRefresh={false} contentContainerStyle={styles.content}>
          {(plays, options) => (
            <PlayFeed {...options} plays={plays} aggregationType={AggregationType} hasViewFrame={false} />
          )}
        </PagedListView>
      </>
    );
  }
}

/**
 * Room below the last play.
 */
const styles = StyleSheet.create({ content: { paddingBottom: 48 } });
