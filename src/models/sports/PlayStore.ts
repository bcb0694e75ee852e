import { groupBy } from 'es-toolkit';
import { action, observable, when } from 'mobx';
import type { Id } from '@/api/records/common';
import type { PlayRecord } from '@/api/records/content';
import type { OwnScores } from '@/api/records/playDetails';
import { ContentItemStore } from '@/models/base/ContentItemStore';
import { GameStore } from './GameStore';
import { gameKeyOf } from './gameKeyOf';
import { PlayModel } from './PlayModel';
import { SlowmodeStore } from './SlowmodeStore';

/**
 * What a play was like before it changed, only its model knows, and slow mode still shows it. So a game that is seen
 * late holds its plays like a page, from when the last page lets go of them.
 */
class PlayStoreClass extends ContentItemStore<PlayRecord, PlayModel, 'playId'> {
  /**
   * How the signed-in user has scored the rounds of fights, by round. It comes with the round's page, spoils nothing,
   * and is no part of what the model remembers.
   */
  @observable accessor ownScores: Record<string, OwnScores | undefined> = {};

  override Unregister(registrationId: Id) {
    if (SlowmodeStore.HasDelays) {
      const late = this.heldBy(registrationId).filter((play) => GameStore.GetIsDelayed(play));
      for (const [game, plays] of Object.entries(groupBy(late, gameKeyOf))) this.holdFor(game, plays);
    }
    super.Unregister(registrationId);
  }

  /** For a record that no page holds, such as that of a comment: a model of its own, which begins with what is told. */
  @action Copy(record: PlayRecord): PlayModel {
    const known = SlowmodeStore.HasDelays ? this.Get(record.id) : null;
    const play = new PlayModel(known ?? record);
    if (known) play.update(record);
    return play;
  }

  private holdFor(game: string, plays: readonly PlayModel[]) {
    const isHeld = this.heldBy(game).length > 0;
    for (const play of plays) this.hold(game, String(play.id), play);
    if (isHeld) return;
    when(
      () => !GameStore.GetIsDelayed(plays[0]),
      () => this.Unregister(game),
    );
  }
}

export const PlayStore = new PlayStoreClass({ ItemModel: PlayModel, Key: 'playId' });
