import { delay } from 'es-toolkit';
import type { Id } from '@/api/records/common';
import type { GameKey } from '@/api/records/games';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';

interface HoleLink extends GameKey {
  playGroupId?: Id;
  /** Only his plays of the group. */
  playerId?: Id;
  playId?: Id;
}

const RestMs = 500;

/** Shows a hole's plays, or its one play. It lasts a little longer than that, and so keeps its button from a second press. */
export async function openHole({ playGroupId, playerId, playId, ...game }: HoleLink) {
  if (playGroupId) {
    await ModalStore.Modals.PlayGroup({
      ...game,
      playGroupId,
      playerId,
      useCollapsedPlays: false,
      sortBy: 'value',
    });
  } else if (playId) Navigation.Play.Push({ ...game, playId });
  await delay(RestMs);
}
