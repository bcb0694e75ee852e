/*
 * Holds the display choices for statistics and turns raw inches and pounds into text. Setters put
 * a sport's choice into a map; getters look there first and then fall back to a general value, and
 * the two display methods pick their units through the same lookup. The list given to
 * `StorageEnabled` at the end names the fields that outlast a run, and the historical season is
 * not among them.
 */
import { actionBound, computed, observable } from 'mobx';
import type { BySport, Season } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import { StorageEnabled, type StorageMembers } from './StorageEnabled';

type PlayStats = 'default' | 'fps';
type Units = 'imperial' | 'metric';
type SpreadStyle = 'default' | 'standard';

const DefaultScoring = 'default';

/** How this device shows numbers. The maps hold the sports with a choice of their own. */
class StatsStoreClass {
  @observable accessor type: PlayStats = 'default';
  @observable accessor typeBySport: BySport<PlayStats> = {};
  @observable accessor units: Units = 'imperial';
  @observable accessor unitsBySport: BySport<Units> = {};
  @observable accessor spread: SpreadStyle = 'default';
  @observable accessor fantasyScoring: BySport<string> = {};
  /**
   * Kept as a negative, so the default false means shown; `PredictionsEnabled` turns it round for
   * readers.
   */
  @observable accessor predictionsDisabled = false;
  @observable accessor trendingDisabled = false;
  /** For this visit only: the season that player and team pages look back to. */
  @observable accessor selectedHistoricalSeasonBySport: BySport<Season> = {};

  @actionBound SetSpread(spread: SpreadStyle) {
    this.spread = spread;
    return spread;
  }

  /**
   * Returns the new disabled flag, the opposite of `PredictionsEnabled`.
   */
  @actionBound TogglePredictions() {
    this.predictionsDisabled = !this.predictionsDisabled;
    return this.predictionsDisabled;
  }

  @actionBound ToggleTrending() {
    this.trendingDisabled = !this.trendingDisabled;
    return this.trendingDisabled;
  }

  /**
   * Replaces the sport's earlier choice and carries over those of the other sports.
   */
  @actionBound SetTypeForSport(sport: SportTypes, type: PlayStats) {
    this.typeBySport = { ...this.typeBySport, [sport]: type };
  }

  @actionBound SetUnitsForSport(sport: SportTypes, units: Units) {
    this.unitsBySport = { ...this.unitsBySport, [sport]: units };
  }

  @actionBound SetFantasyScoringForSport(sport: SportTypes, scoring: string) {
    this.fantasyScoring = { ...this.fantasyScoring, [sport]: scoring };
  }

  @actionBound SetSelectedHistoricalSeasonForSport(sport: SportTypes, season: Season) {
    this.selectedHistoricalSeasonBySport = { ...this.selectedHistoricalSeasonBySport, [sport]: season };
  }

  /**
   * Clears every sport at once, not just the one whose pages were open.
   */
  @actionBound ResetHistoricalSeasonSports() {
    this.selectedHistoricalSeasonBySport = {};
  }

  @computed get Spread() {
    return this.spread;
  }

  @computed get IsDefaultSpread() {
    return this.spread === 'default';
  }

  @computed get PredictionsEnabled() {
    return !this.predictionsDisabled;
  }

  @computed get TrendingEnabled() {
    return !this.trendingDisabled;
  }

  GetTypeForSport(sport: SportTypes): PlayStats {
    return this.typeBySport[sport] || this.type;
  }

  GetIsFantasyForSport(sport: SportTypes): boolean {
    return this.GetTypeForSport(sport) === 'fps';
  }

  GetUnitsForSport(sport: SportTypes): Units {
    return this.unitsBySport[sport] || this.units;
  }

  GetIsMetricForSport(sport: SportTypes): boolean {
    return this.GetUnitsForSport(sport) === 'metric';
  }

  /**
   * Unlike type and units, scoring has no general field to fall back on, only the constant.
   */
  GetFantasyScoringForSport(sport: SportTypes): string {
    return this.fantasyScoring[sport] || DefaultScoring;
  }

  GetSelectedHistoricalSeasonForSport(sport: SportTypes): Season | null {
    return this.selectedHistoricalSeasonBySport[sport] || null;
  }

  /** 1.98m or 6' 6" */
  GetHeightDisplay(sport: SportTypes, inches: number | null | undefined): string | null {
    // Null, undefined and 0 all count as unknown. Callers get null here, but '-' from
    // `GetWeightDisplay`.
    if (!inches) return null;
    if (this.GetIsMetricForSport(sport)) return `${(inches * 0.0254).toFixed(2)}m`;
    // 78 inches: 78 / 12 is 6.5, so 6 feet, and 78 - 72 leaves 6 inches. Inches are not rounded:
    // 78.5 gives 6' 6.5".
    const feet = Math.floor(inches / 12);
    return `${feet}' ${inches - feet * 12}"`;
  }

  /** 99.8kg or 220 lbs */
  GetWeightDisplay(sport: SportTypes, pounds: number | null | undefined): string {
    if (!pounds) return '-';
    // 220 pounds * 0.453592 is 99.79, shown as 99.8kg; pounds are shown as they came.
    return this.GetIsMetricForSport(sport) ? `${(pounds * 0.453592).toFixed(1)}kg` : `${pounds} lbs`;
  }
}
/**
 * Merges with the class of the same name, so that its type includes the members that
 * `StorageEnabled` adds.
 */
interface StatsStoreClass extends StorageMembers {}

/**
 * Each key is both the field's name and the name it is stored under, so renaming a field loses the
 * choices already saved.
 */
export const StatsStore = new (StorageEnabled<StatsStoreClass>([
  { key: 'type', defaultValue: 'default' },
  { key: 'typeBySport', defaultValue: {} },
  { key: 'units', defaultValue: 'imperial' },
  { key: 'unitsBySport', defaultValue: {} },
  { key: 'spread', defaultValue: 'default' },
  { key: 'fantasyScoring', defaultValue: {} },
  { key: 'predictionsDisabled', defaultValue: false },
  { key: 'trendingDisabled', defaultValue: false },
])(StatsStoreClass))();
