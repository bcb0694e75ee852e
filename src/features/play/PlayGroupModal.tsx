/*
 * Loads the plays of one group and shows them as a feed under the group's title. The answer passes
 * through `PlayStore`, which turns the records into models registered under this screen's id, and
 * the feed renders those models. Title and plays are set by the same handler, so they change with
 * each successful load together.
 */
import { observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { GameKey } from '@/api/records/games';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import type { PlayModel } from '@/models/sports/PlayModel';
import { PlayStore } from '@/models/sports/PlayStore';
import { PlayFeed } from '@/shared/feeds/PlayFeed';
import { Loaded } from '@/ui/feedback/Loaded';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';

interface PlayGroupModalProps extends ModalProps, GameKey {
  playGroupId: Id;
  playerId?: Id | null;
  /**
   * Passed on to the request; nothing is sorted here, and the feed gets the plays in the order
   * `PlayStore` returns them.
   */
  sortBy?: 'sequence' | 'value';
  useCollapsedPlays?: boolean;
}

/** Plays that belong together: a scoring run, a hole of golf. */
@FetchEnabled
@ContentRegistrationEnabled
@observer
export class PlayGroupModal extends ScreenComponent<PlayGroupModalProps> {
  /**
   * Observed by reference: a load replaces the whole array, and changing it in place would not
   * render anew.
   */
  @observableRef private accessor plays: readonly PlayModel[] = [];
  /**
   * Empty until the load answers, so the bar shows at first with its button but no words.
   */
  @observable private accessor title = '';

  Fetch = {
    Default: () => {
      // Picked one by one, because the props also hold callbacks and display options that are no
      // part of the request.
      const { playGroupId, gameId, sport, playerId, sortBy } = this.props;
      return Api.Play.GetPlaysByPlayGroupId({ playGroupId, gameId, sport, playerId, sortBy });
    },
  };

  HandleFetch: FetchHandlers<PlayGroupModal> = {
    Default: ({ plays, title = '' }) => {
      this.title = title;
      // The registration id ties the models to this screen, and comes from the screen's own
      // registration rather than from the group, so two sheets of one group need not share it.
      this.plays = PlayStore.Process({ registrationId: this.ContentRegistrationId, items: plays });
    },
  };

  override render() {
    // Plays are collapsed unless the opener passes `false`; leaving the prop out means true.
    const { useCollapsedPlays = true, onClose } = this.props;
    return (
      <View style={styles.sheet}>
        <TextButtonBar header={this.title} onConfirm={onClose} />
        <Loaded load={this.Load()}>
          {() => (
            <PlayFeed
              plays={this.plays}
              useCollapsedPlays={useCollapsedPlays}
              hasViewFrame={false}
              aggregationType="default"
              contentContainerStyle={styles.plays}
            />
          )}
        </Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({ sheet: { flex: 1 }, plays: { paddingBottom: 48 } });
