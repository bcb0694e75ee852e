/*
 * Holds the choices from which one tracker line is built and turns them into a record. A new
 * entity type, subject or stat resets what hangs on it: the pending slide is dropped, the value
 * returns to its default and the team is cleared. The slider's own number is half a point below
 * the stored value, and the half is added both when a slide lands and when the value is reset.
 * Finish lands a pending slide, checks that nothing is missing and empties the team for the next
 * line.
 */
import { sumBy } from 'es-toolkit';
import debounce from 'es-toolkit/compat/debounce';
import { action, actionBound, computed, observable, observableRef } from 'mobx';
import type { Id } from '@/api/records/common';
import type { PlayerRecord, StatTrackerEditorInfo, TrackableGame, TrackedStat } from '@/api/records/stats';
import { ActivityEntities } from '@/constants/SharedConstants';
import { isSameId } from '@/core/tools/isSameId';
import { MediaTools } from '@/core/tools/MediaTools';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { startOfRange } from '@/ui/inputs/rangeScale';

/** With it no line can end in a tie. */
export const HalfPoint = 0.5;
/** To win by anything is to cover this spread. */
const MoneylineValue = -0.5;
const SliderPauseMs = 200;

type Player = Partial<PlayerRecord> & { id: Id };

/** Whose stat it is. */
interface Subject {
  entity: Player | TrackableGame;
  entityId: Id;
  gameId?: Id;
  label: string;
  subLabel?: string;
  avatarSource: string | null;
}

export const matchupOf = ({ awayTeam, homeTeam }: TrackableGame) => `${awayTeam.key} @ ${homeTeam.key}`;

const signed = (value: number) => (value > 0 ? `+${value}` : String(value));

/** The line that is being put together. It stays after it was added, as a start for the next. */
export class LineDraft {
  @observable accessor entityType: ActivityEntities = ActivityEntities.Player;
  @observableRef accessor subject: Subject | null = null;
  @observable accessor statType: string | undefined;
  /** Follows the slider after a pause, so that not each of its steps loads splits. */
  @observable accessor statTypeValue = 0;
  @observable accessor statOptionTeamId: Id | null = null;

  readonly info: StatTrackerEditorInfo;

  /**
   * Takes the slider's number, so 27 becomes a line at 27.5. A waiting call must be flushed before
   * the value is used for a line and cancelled when the choice under it changes.
   */
  readonly Slide = debounce(
    action((value: number) => {
      this.statTypeValue = value + HalfPoint;
    }),
    SliderPauseMs,
  );

  constructor(info: StatTrackerEditorInfo) {
    this.info = info;
    this.chooseFirstStat();
  }

  /**
   * A stat without an entry for the current entity type drops out, since flatMap flattens its
   * empty array away. An entry's own label goes before that of the stat. The order of the info is
   * kept, and it decides which stat is chosen first.
   */
  @computed get statOptionTabs() {
    return this.info.stats.flatMap(({ statType, label, entities }) => {
      const entry = entities[this.entityType];
      return entry ? { id: statType, label: entry.label || label } : [];
    });
  }

  @computed get selectedStatInfo() {
    return this.info.stats.find(({ statType }) => statType === this.statType);
  }

  get range() {
    return this.selectedStatInfo?.entities[this.entityType];
  }

  @computed get game() {
    return this.gameOf(this.subject?.gameId);
  }

  /** Where the slider starts. */
  @computed get defaultValue() {
    const { subject, range } = this;
    if (!subject || !range) return 0;
    if (this.entityType === ActivityEntities.Player) {
      const { seasonAverages } = subject.entity as Player;
      const fields = this.selectedStatInfo?.statFields ?? [];
      // Each average is rounded before it is added, and a missing one counts as 0.
      const sum = sumBy(fields, (field) => Math.round(seasonAverages?.[field] ?? 0));
      return startOfRange({ ...range, defaultValue: sum });
    }
    // Floored because the half point is added later: -3.5 becomes -4 and ends as -3.5 again. A
    // missing field gives NaN, which falls through to 0 on the next line. A default of the range
    // itself goes before the game's number, unless it is 0.
    const fromGame = Math.floor(Number(this.game?.[range.defaultValueField ?? '']));
    return startOfRange({ ...range, defaultValue: range.defaultValue || fromGame || 0 });
  }

  @computed get isDisabled() {
    const { subject, selectedStatInfo: stat } = this;
    // Only a stat with team selection waits for a team; the others are ready once they have a
    // subject.
    return !subject || !stat || Boolean(stat.isTeamSelection && this.statOptionTeamId === null);
  }

  /** A spread is counted from the home team's side. */
  SpreadOf(side: 'home' | 'away') {
    if (this.selectedStatInfo?.isMoneyline) return String(MoneylineValue);
    // With a value of -3.5 the home team reads -3.5 and the away team +3.5.
    return signed(side === 'home' ? this.statTypeValue : -this.statTypeValue);
  }

  @actionBound ChooseEntityType(entityType: ActivityEntities) {
    if (entityType === this.entityType) return;
    // The type is set before the first stat is sought, because the tabs depend on it, and the
    // reset comes last, because the default value depends on all three. With no subject the
    // default is 0, so the value is 0.5 until one is chosen.
    this.entityType = entityType;
    this.subject = null;
    this.chooseFirstStat();
    this.startOver();
  }

  @action ChoosePlayer(player: Player) {
    const game = this.gameOf(player.gameId);
    this.choose({
      entity: player,
      entityId: player.id,
      gameId: player.gameId,
      label: PlayerDisplayTools.GetDisplayName(player),
      subLabel: game ? matchupOf(game) : 'Game',
      avatarSource: MediaTools.GetPlayerImagePath({ avatar: player.avatar, dimension: 72 }),
    });
  }

  @action ChooseGame(gameId: Id) {
    const game = this.gameOf(gameId);
    // An id that is not among the games of the info leaves the draft as it was.
    if (!game) return;
    const avatarSource = MediaTools.GetTeamImagePath({ avatar: game.homeTeam.avatar, dimension: 72 });
    this.choose({ entity: game, entityId: gameId, gameId, label: matchupOf(game), avatarSource });
  }

  @actionBound ChooseStat(statType: string) {
    // Pressing the current tab again keeps the value and the chosen team.
    if (statType === this.statType) return;
    this.statType = statType;
    this.startOver();
  }

  @action ChooseTeam(teamId: Id) {
    this.statOptionTeamId = teamId;
  }

  /** The line as it goes to the server; null while something is still to be chosen. */
  @action Finish(side: 'over' | 'under'): TrackedStat | null {
    // Without this a press right after a slide would add the line at the value before it.
    this.Slide.flush();
    const { subject, selectedStatInfo: stat, entityType, game, statOptionTeamId: teamId } = this;
    if (!subject || !stat || this.isDisabled) return null;
    const { statType, valueLabel, isSpread, isMoneyline, isTeamSelection } = stat;
    const isHome = isSameId(teamId, game?.homeTeamId);
    const cover = isHome ? 'homeCover' : 'awayCover';
    const type = isTeamSelection ? cover : side;
    const value = isMoneyline ? MoneylineValue : this.statTypeValue;
    const teamIds = teamId === null ? [] : [teamId];
    // Subject, stat and value stay, but each line needs its team chosen anew. The line below still
    // uses the team that was read above.
    this.statOptionTeamId = null;
    // The key takes the value as stored, before its sign is turned for the away team, and ends
    // with the team, so that the two sides of a spread differ. It does not hold over or under:
    // both at 27.5 give 5_Player_pts_27.5_7.
    return {
      ...subject,
      entityType,
      statType,
      type,
      value,
      key: [subject.entityId, entityType, statType, value, subject.gameId, ...teamIds].join('_'),
      displayValue: isSpread && type === 'awayCover' ? -value : value,
      valueLabel,
      team: (teamId !== null && (isHome ? game?.homeTeam : game?.awayTeam)) || null,
      isMoneyline: Boolean(isMoneyline),
      isTeamSelection: Boolean(isTeamSelection),
    };
  }

  @action private chooseFirstStat() {
    this.statType = this.statOptionTabs[0]?.id;
  }

  private gameOf(gameId: Id | undefined) {
    return this.info.games?.find(({ id }) => isSameId(id, gameId));
  }

  /** The same one again leaves the slider where it is, and so the value too. */
  private choose(subject: Subject) {
    // The ids are compared without their type. That is enough because a change of entity type
    // empties the subject first, so a player and a game with the same number never meet here.
    if (isSameId(subject.entityId, this.subject?.entityId)) return;
    this.subject = subject;
    this.startOver();
  }

  /** A slide that is still to land belongs to what was chosen before. */
  private startOver() {
    this.Slide.cancel();
    // The default is computed from the subject and the stat, so both must be set before this runs.
    this.statTypeValue = this.defaultValue + HalfPoint;
    this.statOptionTeamId = null;
  }
}
