/*
 * Fetches the performances of one squad on one day and shows them as a carousel in chunks of
 * three. The records pass through `PlayerBoxScoreStore`, which turns them into models, and those
 * are merged into the list already held. A change of `nonce` sends the request again without
 * emptying that list. While there is no card to show, a spinner, a short text or a refresh button
 * stands in its place.
 */
import { union } from 'es-toolkit';
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Day, Id } from '@/api/records/common';
import { ActivityEntities } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { GameStore } from '@/models/sports/GameStore';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import { PlayerPerformance } from '@/shared/performances/PlayerPerformance';
import { AnimationTools } from '@/ui/AnimationTools';
import { TextButton } from '@/ui/buttons/TextButton';
import { Spinner } from '@/ui/feedback/Spinner';
import { Carousel } from '@/ui/tabs/Carousel';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface HomeSquadsDisplayContentProps {
  squadId: Id;
  day: Day;
  nonce: number;
}

/** One squad's performances of a day. Through a refresh the cards keep their places, and new ones follow. */
@ContentRegistrationEnabled
@ReactionEnabled
@FetchEnabled
@observer
export class HomeSquadsDisplayContent extends ScreenComponent<HomeSquadsDisplayContentProps> {
  /**
   * Replaced as a whole and not changed in place, since only a new reference is noticed.
   */
  @observableRef private accessor playerBoxScores: readonly PlayerBoxScoreModel[] = [];

  /**
   * Only the nonce is watched. Another squad comes with a new key from `HomeSquadsDisplay`, and so
   * with a new instance.
   */
  Reactions = [{ func: () => this.observedProps.nonce, action: (): unknown => this.Request() }];

  Fetch = {
    Default: () => Api.Player.GetPerformancesForSquad({ squadId: this.props.squadId, day: this.props.day }),
  };

  HandleFetch: FetchHandlers<HomeSquadsDisplayContent> = {
    Default: ({ playerBoxScores: items, emojiUsages }) => {
      // Asked for before the assignment below changes the layout, and skipped when the answer
      // brings no cards.
      if (items.length > 0) AnimationTools.LayoutDefault();
      const models = PlayerBoxScoreStore.Process({
        items,
        emojiUsages,
        registrationId: this.ContentRegistrationId,
      });
      // `union` compares by identity and keeps the first occurrence, so a model already held keeps
      // its place. Cards A, B and an answer of C, B give A, B, C; A stays although the answer
      // lacks it.
      this.playerBoxScores = union(this.playerBoxScores, models);
    },
  };

  override render() {
    // The figures of a game that is seen late would tell what happens next.
    const items = this.playerBoxScores.filter((line) => !GameStore.GetIsDelayed(line));
    // Delayed lines count as absent: if they are all there is, the note below is drawn.
    if (items.length > 0) {
      return (
        <Carousel
          items={items}
          component={PlayerPerformance}
          chunkSize={3}
          entityType={ActivityEntities.PlayerBoxScore}
        />
      );
    }
    // Reached only without visible cards, so a refresh that fails leaves the shown cards standing
    // and offers no button.
    const { HasLoaded, HasFailed, Retry } = this.Load();
    return (
      <View style={styles.note}>
        {!HasLoaded && !HasFailed && <Spinner />}
        {HasLoaded && (
          <KivoText color="secondary" numberOfLines={null}>
            No performances yet for this squad
          </KivoText>
        )}
        {HasFailed && <TextButton text="Refresh" type="label" color="secondary" onPress={() => Retry()} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  note: { minHeight: 32, alignItems: 'flex-start', paddingHorizontal: StyleConstants.ScreenPadding },
});
