/*
 * Keeps what was asked for (a season, a tab, a period for each tab) apart from what the loaded
 * categories offer, and works out what to show by matching the two. The setters record wishes;
 * `Season`, then `Tabs`, then `Type` are derived from them, and `PeriodOf` does the same for one
 * tab's period. A wish may thus come before `SetCategories`, and gives way to the first thing on
 * offer when nothing fits it.
 */
import dayjs from 'dayjs';
import { orderBy, uniqBy } from 'es-toolkit';
import { action, actionBound, computed, observable, observableRef } from 'mobx';
import type { Id, Season } from '@/api/records/common';
import type { LeaderboardCategory } from '@/api/records/standings';
import { KarmaLeaderboardTypeDisplay } from '@/constants/ProfileDisplay';
import { KarmaLeaderboardTypes, SportTypes } from '@/constants/SharedConstants';
import { TimeStore } from '@/core/stores/TimeStore';
import { isSameId } from '@/core/tools/isSameId';
import { StringTools } from '@/core/tools/StringTools';

const { Weekly, Monthly, RegularSeason, Postseason, Season: WholeSeason } = KarmaLeaderboardTypes;

const AllTabs = [
  { id: Weekly, label: 'Weekly' },
  { id: Monthly, label: 'Monthly' },
  { id: Postseason, label: 'Playoffs' },
  { id: WholeSeason, label: 'Season' },
];

interface Opening {
  sport: SportTypes;
  season?: Season | null;
  leaderboardType?: KarmaLeaderboardTypes;
  typeValue?: Id | null;
}

/**
 * The month's end comes from the present date: any day in June gives 'Ends Jun 30th'. Playoffs and
 * whole seasons get no label while they run.
 */
function endOfRunning(type: KarmaLeaderboardTypes, sport: SportTypes) {
  if (type === Weekly) return sport === SportTypes.NFL ? 'Ends Tuesday' : 'Ends Saturday';
  if (type !== Monthly) return undefined;
  const now = dayjs(TimeStore.Present);
  return `Ends ${now.format('MMM')} ${StringTools.GetNumberWithOrdinal(now.daysInMonth())}`;
}

/** Which of a sport's boards is shown: a season, a tab and each tab's period, which always fit one another. */
export class BoardChoice {
  readonly Sport: SportTypes;
  @observableRef private accessor categories: readonly LeaderboardCategory[] = [];
  /**
   * The season asked for, which may not exist; `Season` is the one shown.
   */
  @observable private accessor season: Season | null | undefined;
  @observable private accessor type: KarmaLeaderboardTypes = Weekly;
  /**
   * Observed by reference, so each change has to put a new object in place.
   */
  @observableRef private accessor typeToValue: Partial<Record<KarmaLeaderboardTypes, Id | null>> = {};

  constructor(opening: Opening) {
    this.Sport = opening.sport;
    this.open(opening);
  }

  /**
   * The regular season has no tab of its own and opens the whole season's. The period counts for
   * the opened tab alone.
   */
  @action private open({ season, leaderboardType = Weekly, typeValue }: Opening) {
    this.season = season;
    this.type = leaderboardType === RegularSeason ? WholeSeason : leaderboardType;
    this.typeToValue = { [this.type]: typeValue };
  }

  /** The latest first. */
  @computed get SeasonOptions() {
    // A season returns once for each of its types. Compared as numbers, 2025 and '2025' are one
    // option, spelled as it is first met.
    const seasons = uniqBy(this.categories, ({ season }) => Number(season));
    return orderBy(seasons, [({ season }) => Number(season)], ['desc']).map(({ season, seasonDisplay }) => ({
      id: season,
      value: season,
      label: seasonDisplay,
    }));
  }

  /** Spelled as its option spells it, as a number or as a text. */
  @computed get Season(): Season | undefined {
    const { season, SeasonOptions: options } = this;
    return (options.find(({ value }) => isSameId(value, season)) ?? options.at(0))?.value;
  }

  /**
   * The whole-season tab needs no category, so once categories are there at least one tab is left.
   * Before that there are none.
   */
  @computed get Tabs() {
    return this.categories.length > 0
      ? AllTabs.filter(({ id }) => id === WholeSeason || this.categoryOf(id))
      : [];
  }

  @computed get Type() {
    return (this.Tabs.find(({ id }) => id === this.type) ?? this.Tabs.at(0))?.id ?? this.type;
  }

  PeriodOf(type: KarmaLeaderboardTypes) {
    const values = this.categoryOf(type)?.typeValues ?? [];
    const wanted = this.typeToValue[type];
    // With values [3, 2, 1], a wish for '2' gives 2, and a wish for 7 gives 3. Without values the
    // wish itself is passed on.
    const typeValue = values.find((value) => isSameId(value, wanted)) ?? values.at(0) ?? wanted;
    // Only the first period of the latest season is still running. Strict equality is enough, as
    // both sides are taken from the same lists.
    const isRunning =
      this.Season === this.SeasonOptions[0]?.value && values.length > 0 && typeValue === values[0];
    const { hasMultipleValues, periodLabel } = KarmaLeaderboardTypeDisplay[type];
    return {
      typeValue,
      hasEnded: !isRunning,
      label: isRunning ? endOfRunning(type, this.Sport) : 'Ended',
      options: (hasMultipleValues ? values : []).map((value) => ({
        id: value,
        value,
        label: `${periodLabel} ${value}`,
      })),
    };
  }

  @action SetCategories(categories: readonly LeaderboardCategory[]) {
    this.categories = categories;
  }

  /** Each tab keeps its period, where the other season has it. */
  @actionBound SetSeason({ value }: { value: Season }) {
    // This must come before the season changes, since `PeriodOf` reads the shown one. It also
    // records periods nobody picked: week 3, shown by default in 2025, stays week 3 in 2024
    // instead of becoming week 9.
    const shown = this.Tabs.map(({ id }) => [id, this.PeriodOf(id).typeValue]);
    this.typeToValue = { ...this.typeToValue, ...Object.fromEntries(shown) };
    this.season = value;
  }

  @actionBound SetType(type: KarmaLeaderboardTypes) {
    this.type = type;
  }

  @action SetPeriod(type: KarmaLeaderboardTypes, typeValue: Id) {
    this.typeToValue = { ...this.typeToValue, [type]: typeValue };
  }

  /**
   * Looks in the season shown, not the one asked for, so tabs and periods follow it when it falls
   * back.
   */
  private categoryOf(type: KarmaLeaderboardTypes) {
    return this.categories.find((each) => each.type === type && isSameId(each.season, this.Season));
  }
}
