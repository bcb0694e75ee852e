/*
 * Shows the splits of one player or team and reloads them when a filter changes. The default fetch
 * brings the head, whose options are offered to the filters; the reaction on the filters then
 * requests the figures and the games, each with the filter values of that moment. The answers land
 * in observable fields that the render reads. What differs between players and teams comes in
 * through the kind prop, so the class itself treats both alike.
 */
import { action, actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { StretchStats } from '@/api/records/stats';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { FetchEnabled, type FetchErrorHandlers, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import { TeamBoxScoreStore } from '@/models/sports/TeamBoxScoreStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { CapturedView } from '@/shared/sharing/CapturedView';
import { ScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { Loaded } from '@/ui/feedback/Loaded';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { PageEnd } from '@/ui/lists/PageEnd';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { type HeldGames, StretchBoxScores } from './StretchBoxScores';
import { StretchFilterBar } from './StretchFilterBar';
import { StretchFilters } from './StretchFilters';
import { StretchSummary } from './StretchSummary';
import { playerStretch, type StretchHead, type StretchKind, type Subject, teamStretch } from './stretchKinds';

interface StretchScreenProps {
  kind: StretchKind;
  subject: Subject;
}

/** A player's or a team's splits: the figures over a chosen stretch of games, and those games. */
@ContentRegistrationEnabled
@FetchEnabled
@ReactionEnabled
@observer
class StretchScreen extends ScreenComponent<StretchScreenProps> {
  @observableRef private accessor head: StretchHead | undefined;
  @observableRef private accessor stats: StretchStats | undefined;
  /**
   * Replaced whole with each answer and never changed in place, as a reference observable reports
   * just assignments.
   */
  @observableRef private accessor games: HeldGames = {};
  @observable private accessor isCapped = true;

  private readonly filters = new StretchFilters();
  private readonly taker = new ScreenshotTaker();

  /**
   * The first takes the bare subject, since the options are not known yet. The other two read the
   * filters when they are called, so a retry asks for the present choice.
   */
  Fetch = {
    Default: () => this.props.kind.options(this.props.subject),
    StretchStats: () => this.props.kind.stats(this.stretch),
    StretchBoxScores: () => this.props.kind.games(this.stretch),
  };

  HandleFetch: FetchHandlers<StretchScreen> = {
    Default: (head) => {
      this.head = head;
      // Location and number of games change within one action, so the reaction sees them together
      // and a single load follows, as for "all 5" in the test.
      this.filters.offer(head.options);
    },
    StretchStats: (stats) => {
      this.stats = stats;
    },
    // The defaults let an answer carry one kind of game, or none. Both lists pass through their
    // stores, which turn records into the models that the rows draw.
    StretchBoxScores: ({ sectionTitle, playerBoxScores = [], teamBoxScores = [] }) => {
      const registrationId = this.ContentRegistrationId;
      this.games = {
        sectionTitle,
        playerBoxScores: PlayerBoxScoreStore.Process({ registrationId, items: playerBoxScores }),
        teamBoxScores: TeamBoxScoreStore.Process({ registrationId, items: teamBoxScores }),
      };
    },
  };

  HandleFetchError: FetchErrorHandlers<StretchScreen> = {
    StretchStats: () => {
      // The figures of the previous filter are still held while new ones load. Without this, a
      // failed load would show them under the new filter.
      this.stats = undefined;
    },
  };

  Reactions = [
    {
      // The number of games is the computed one, so a location that forces another number is
      // covered too.
      func: () => [this.filters.numGames, this.filters.location, this.filters.opponentTeam],
      action: () => this.loadStretch(),
    },
  ];

  private get stretch() {
    const { numGames, location, opponentTeam } = this.filters;
    return { ...this.props.subject, numGames, location, opponentTeamId: opponentTeam?.id };
  }

  /**
   * Empties the games and restores the cap before asking, so a new stretch starts with short
   * lists. The figures stay, because the summary takes its title from them while it waits.
   */
  @action private loadStretch() {
    this.games = {};
    this.isCapped = true;
    this.Request('StretchStats', { isReset: true });
    this.Request('StretchBoxScores', { isReset: true });
  }

  @actionBound private liftCap() {
    this.isCapped = false;
  }

  /**
   * The screenshot is awaited before sharing starts, and it may be null by the type that the kind
   * accepts.
   */
  private readonly share = async () => this.props.kind.share(this.props.subject, await this.taker.Take());

  private renderStretch({ kind, subject }: StretchScreenProps) {
    const { head, taker } = this;
    // Covers a missing head as well as one whose options are empty; in both cases there is nothing
    // to filter by.
    if (!head?.options.length) {
      return (
        <KivoText centered numberOfLines={null} style={styles.empty}>
          {kind.emptyText}
        </KivoText>
      );
    }
    const isLoading = this.Fetching.StretchStats || this.Fetching.StretchBoxScores;
    // Just the failed loads are retried: if the games arrived and the figures did not, the games
    // are not asked for again.
    const failed = [this.Load('StretchStats'), this.Load('StretchBoxScores')].filter(
      ({ HasFailed }) => HasFailed,
    );
    return (
      <ScreenScrollView isLoading={this.Fetching.StretchBoxScores} contentContainerStyle={styles.content}>
        <CapturedView taker={taker}>
          <StretchFilterBar filters={this.filters} sport={subject.sport} />
          <StretchSummary
            head={head}
            stats={this.stats}
            isLoading={Boolean(this.Fetching.StretchStats)}
            isScreenshotting={taker.isScreenshotting}
            onShare={this.share}
          />
        </CapturedView>
        {failed.length > 0 && (
          <LoadFailed load={{ Retry: () => Promise.all(failed.map(({ Retry }) => Retry())) }} />
        )}
        {/* Not before the figures, which would push them away from under a finger. */}
        {!isLoading && <StretchBoxScores games={this.games} isCapped={this.isCapped} />}
        {/* The list is empty while it loads, so the end that is reached then is not its own. */}
        {this.isCapped && !isLoading && <PageEnd onReached={this.liftCap} />}
      </ScreenScrollView>
    );
  }

  override render() {
    const { props } = this;
    return <Loaded load={this.Load()}>{() => this.renderStretch(props)}</Loaded>;
  }
}

export function PlayerStretchScreen({ route }: ScreenProps<'PlayerStretch'>) {
  // The key joins id and season, so a change of either mounts a new screen with fresh filters
  // instead of reusing the state of the previous subject.
  const { playerId: id, sport, season } = route.params;
  return <StretchScreen key={`${id} ${season}`} kind={playerStretch} subject={{ id, sport, season }} />;
}

export function TeamStretchScreen({ route }: ScreenProps<'TeamStretch'>) {
  const { teamId: id, sport, season } = route.params;
  return <StretchScreen key={`${id} ${season}`} kind={teamStretch} subject={{ id, sport, season }} />;
}

const styles = StyleSheet.create({
  content: { paddingBottom: 48 },
  empty: { padding: StyleConstants.ScreenPadding },
});
