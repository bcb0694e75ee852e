import type { GameRecord, PlayRecord } from '@/api/records/content';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { TimeStore } from '@/core/stores/TimeStore';

export const sport = SportTypes.NBA;

export const secondsAgo = (seconds: number) => TimeStore.NowSeconds.subtract(seconds, 'second').toISOString();

/** For tests: a live game. */
export const aGame = (fields?: Partial<GameRecord>) =>
  ({
    id: 900,
    sport,
    status: GameStatuses.InProgress,
    awayTeamId: 1,
    homeTeamId: 2,
    awayTeam: { id: 1, key: 'AWY' },
    homeTeam: { id: 2, key: 'HOM' },
    ...fields,
  }) as GameRecord;

/** For tests: a play of that game. Each is ten seconds later than the one before; the tenth happens now. */
export const aPlay = (id: number, fields?: Partial<PlayRecord>) =>
  ({
    id,
    sport,
    gameId: 900,
    kivoCreatedAt: secondsAgo(100 - 10 * id),
    visibleInGameFeed: true,
    ...fields,
  }) as PlayRecord;
