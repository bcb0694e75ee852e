/*
 * Fetches a page of a ranking. Sport, entity and ranking choose it through the path, while season,
 * position and cursor go in the query.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { OptionRecord, Season } from '@/api/records/common';
import type { RankingInfo, RankingItem } from '@/api/records/standings';
import { pick } from '@/api/tools/pick';
import type { RankingEntities, SportTypes } from '@/constants/SharedConstants';

export class RankingDal extends DalBase {
  /** The server may answer with another ranking than the one asked for; `ranking` names the one that came. */
  GetRankings = async (args: {
    sport: SportTypes;
    entity: RankingEntities;
    ranking: string;
    season?: Season | null;
    position?: string | null;
    /**
     * The cursor is a number and not a timestamp.
     */
    before?: number | null;
  }) => {
    const { sport, entity, ranking } = args;
    const body = await this.Get<{
      items: RankingItem[];
      positionOptions?: OptionRecord[];
      info?: RankingInfo;
    }>(path`/rankings/sport/${sport}/entity/${entity}/ranking/${ranking}`, {
      params: pick(args, 'season', 'before', 'position'),
    });
    // Asked for `a`, an answer whose `info.ranking` is `b` gives `b`. Without `info`, or with an
    // empty name in it, `||` falls back to `a`.
    return { ...pick(body, 'items', 'positionOptions', 'info'), ranking: body.info?.ranking || ranking };
  };
}
