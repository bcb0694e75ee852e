import { action, actionBound, computed, observable, observableRef, runInAction } from 'mobx';
import type { Id, Season } from '@/api/records/common';
import type { PlayerRecord, SeasonOption, TeamRecord, UserPassInfo } from '@/api/records/stats';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import type { FetchOptions } from '@/core/screens/FetchEnabled';
import { ProductStore } from '@/core/stores/ProductStore';
import { StatsStore } from '@/core/stores/StatsStore';
import { isSameId } from '@/core/tools/isSameId';
import { FollowBell } from '@/shared/entities/FollowBell';
import { ShareService } from '@/shared/sharing/ShareService';

interface Subject {
  entityType: typeof ActivityEntities.Player | typeof ActivityEntities.Team;
  entityId: Id;
  sport?: SportTypes;
  season?: Season;
}

interface PageAnswer {
  seasonInfo?: SeasonOption[];
  userPassInfo?: UserPassInfo | null;
  currentSeason?: Season;
  /** The season to open on, for a player who has none in the current one. Nobody chose it: other pages keep theirs. */
  defaultSeason?: Season;
}

export const seasonOf = ({ id, value }: SeasonOption) => id ?? value;

/** What the pages of a player and of a team both hold: the record, and the season that they show. */
export class EntityPage<Entity extends PlayerRecord | TeamRecord = PlayerRecord | TeamRecord> {
  readonly entityType: Subject['entityType'];
  readonly entityId: number;
  readonly sport: SportTypes;
  readonly bell = new FollowBell();

  @observableRef accessor entity: Entity | null = null;
  @observableRef accessor seasonInfo: readonly SeasonOption[] = [];
  @observableRef accessor userPassInfo: UserPassInfo | null = null;
  /** What every request of the page sends. Null leaves the choice to the server. */
  @observable accessor season: Season | null = null;
  /** Holds against the sport's selected season, until one is picked on this page. */
  @observable private accessor routeSeason: Season | null = null;

  constructor({ entityType, entityId, sport, season }: Subject) {
    this.entityType = entityType;
    this.entityId = Number(entityId);
    this.sport = sport as SportTypes;
    runInAction(() => {
      this.routeSeason = season ?? null;
      this.season = this.wantedSeason;
    });
  }

  /** In the spelling of its option, where it has one: a link brings a number, a selector maybe a text. */
  @computed get selectedSeason(): Season | undefined {
    const { season, seasonInfo } = this;
    const option = season
      ? seasonInfo.find((each) => isSameId(seasonOf(each), season))
      : (seasonInfo.find(({ isCareer }) => !isCareer) ?? seasonInfo.at(0));
    return option ? seasonOf(option) : (season ?? undefined);
  }

  private get wantedSeason() {
    return this.routeSeason ?? StatsStore.GetSelectedHistoricalSeasonForSport(this.sport);
  }

  /** The user's, over all seasons. */
  private get passCount() {
    const { entityType, entityId, sport } = this;
    return AuthStore.Passes.filter(
      (pass) => pass.entityType === entityType && pass.sport === sport && isSameId(pass.entityId, entityId),
    ).length;
  }

  /** For the screen's `Reactions`: another season, here or on a page above, other notifications, and another pass. */
  reactions(request: (options?: FetchOptions) => unknown) {
    return [
      {
        func: () => this.wantedSeason,
        action: (wanted: Season | null) => {
          // A page above that only names the season shown here must not cost this one its lists.
          if (!wanted || isSameId(wanted, this.selectedSeason)) return;
          // Nor does a player follow into a season that he has not played.
          if (this.entity && !this.offers(wanted)) return;
          this.season = wanted;
          request({ isReset: true });
        },
      },
      {
        func: () => ProductStore.updateNotifications,
        action: (notice: typeof ProductStore.updateNotifications) => {
          if (!notice || notice.entityType !== this.entityType || notice.sport !== this.sport) return;
          if (!isSameId(notice.entityId, this.entityId)) return;
          request();
          // Other open pages are still to read it.
          queueMicrotask(ProductStore.ClearUpdateNotifications);
        },
      },
      { func: () => this.passCount, action: () => request() },
    ];
  }

  @action take(entity: Entity, answer: PageAnswer) {
    const isFirst = !this.entity;
    this.entity = entity;
    this.bell.Take(entity);
    this.seasonInfo = answer.seasonInfo ?? [];
    this.userPassInfo = answer.userPassInfo ?? null;
    // Later answers follow the user's own choice.
    if (isFirst) this.applyDefaultSeason(answer);
  }

  @actionBound chooseSeason({ value }: { value: Season }) {
    StatsStore.SetSelectedHistoricalSeasonForSport(this.sport, value);
    this.routeSeason = null;
  }

  readonly shareLink = () => {
    const { entityId, sport, season } = this;
    return this.entityType === ActivityEntities.Player
      ? ShareService.SharePlayer({ playerId: entityId, sport, season })
      : ShareService.ShareTeam({ teamId: entityId, sport, season });
  };

  private offers(season: Season | null) {
    return this.seasonInfo.some((option) => isSameId(seasonOf(option), season));
  }

  private applyDefaultSeason({ defaultSeason, currentSeason }: PageAnswer) {
    if (!defaultSeason || this.routeSeason) return;
    if (this.offers(this.season) && !isSameId(this.season, currentSeason)) return;
    this.season = defaultSeason;
  }
}
