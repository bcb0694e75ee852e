/*
 * Compares two players or two teams; what differs between them sits in a kind object with its own
 * compare, search and type. Loading runs in two stages: the seasons come first, and their handler
 * gives both sides a season and asks for the comparison. The user's choices and the last answer
 * are kept apart, so the heads can follow a change at once while the figures wait. If a change
 * fails, the choices return to those of the last answer.
 */
import { action, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { SeasonRecord } from '@/api/records/stats';
import type { SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchErrorHandlers, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ToastStore } from '@/core/stores/ToastStore';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { PlusIcon } from '@/ui/buttons/PlusIcon';
import { TextButton } from '@/ui/buttons/TextButton';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { ComparisonColumns } from './ComparisonColumns';
import { ComparisonHeader } from './ComparisonHeader';
import { type Choice, type CompareKind, type Comparison, type Pair, players, teams } from './compareKinds';

interface CompareScreenProps {
  kind: CompareKind;
  sport: SportTypes;
  firstId: Id;
  secondId?: Id;
}

type Side = 0 | 1;

/** Two players or two teams side by side, each in a season of its own. */
@FetchEnabled
@observer
class CompareScreen extends ScreenComponent<CompareScreenProps> {
  @observableRef private accessor seasons: readonly SeasonRecord[] = [];
  /**
   * The props give only the starting ids. Later changes replace this pair and new props do not
   * reach it, which is why the screens below set a key.
   */
  @observableRef private accessor choices: Pair<Choice> = [
    { id: this.props.firstId },
    { id: this.props.secondId },
  ];
  /** The last comparison that came, and what it was asked for. */
  @observableRef private accessor answered: (Comparison & { choices: Pair<Choice> }) | undefined;

  Fetch = {
    Default: () => Api.Player.GetStatSeasons({ sport: this.props.sport }),
    Comparison: async () => {
      // The choices are read before the wait and returned with the answer, so it names what it was
      // asked for even if the choices change in the meantime.
      const { choices, props } = this;
      return { ...(await props.kind.compare(props.sport, choices)), choices };
    },
  };

  HandleFetch: FetchHandlers<CompareScreen> = {
    Default: ({ seasons }) => {
      this.seasons = seasons ?? [];
      // The active season is preferred, then the first in the list; without seasons no comparison
      // is requested. As the choice is spread after season, a side that already has a season keeps
      // it when the seasons load again.
      const season = this.seasons.find(({ isActive }) => isActive) ?? this.seasons[0];
      const [first, second] = this.choices;
      if (season)
        this.compare([
          { season, ...first },
          { season, ...second },
        ]);
    },
    Comparison: (answered) => {
      this.answered = answered;
    },
  };

  HandleFetchError: FetchErrorHandlers<CompareScreen> = {
    // The figures stay, so the heads go back to what those are of.
    Comparison: (error) => {
      // Before the first answer there are no earlier choices to return to.
      if (!this.answered) return;
      this.choices = this.answered.choices;
      ToastStore.Error({ error });
    },
  };

  /**
   * The choices must be set before the request, which reads them from the field.
   */
  @action private compare(choices: Pair<Choice>) {
    this.choices = choices;
    this.Request('Comparison');
  }

  /**
   * Merges the change into one side, so a new id keeps that side's season and a new season keeps
   * its id.
   */
  private change(side: Side, change: Choice) {
    const [first, second] = this.choices;
    this.compare(side === 0 ? [{ ...first, ...change }, second] : [first, { ...second, ...change }]);
  }

  private async search(side: Side, position?: string | null) {
    const id = await this.props.kind.search(this.props.sport, position);
    // A search that yields no id changes nothing. Ids are compared as strings, so the number 1 and
    // the text 1 count as the same and start no request.
    if (id && String(id) !== String(this.choices[side].id)) this.change(side, { id });
  }

  /** Nobody while somebody new is on the way. */
  private compared(side: Side) {
    // After team 1 is swapped for team 3, the answered id is 1 and the chosen one 3, so the result
    // is undefined until the new answer arrives. A change of season leaves the ids equal and the
    // old record in place.
    const { answered, choices } = this;
    return answered?.choices[side].id === choices[side].id ? answered?.sides[side] : undefined;
  }

  /** Its figures are of the season before the change, until the answer comes. */
  private isOutdated(side: Side) {
    return this.answered?.choices[side].season !== this.choices[side].season;
  }

  private readonly openLeaders = (side: Side, stat: string) => {
    const { sport, kind } = this.props;
    // The pressed figure belongs to the answer, not to the choice: while 2024 loads over figures
    // of 2025, this opens 2025.
    const { season, seasonType } = this.answered?.choices[side].season ?? {};
    Navigation.StatLeaders.Push({ sport, stat, season, seasonType, type: kind.type });
  };

  private renderHeader(side: Side) {
    const { id, season } = this.choices[side];
    if (!id) {
      // An addition is searched with the first side's position, if known; a replacement is
      // searched without one.
      const add = () => this.search(side, this.compared(0)?.position);
      return (
        <View style={styles.vacant}>
          <PlusIcon aria-label="Add to the comparison" size={20} buttonSize={32} onPress={add} />
        </View>
      );
    }
    return (
      <ComparisonHeader
        compared={this.compared(side)}
        isLoading={Boolean(this.Fetching.Comparison)}
        season={season}
        seasons={this.seasons}
        onSeasonChange={(season) => this.change(side, { season })}
        onSwitch={() => this.search(side)}
      />
    );
  }

  private renderComparison({ kind, sport, firstId }: CompareScreenProps) {
    if (this.seasons.length === 0) return <EmptyState displayPhrase="No stats for season" />;
    // Only the second side can lack an id, and the button for the games is disabled until it has
    // one.
    const [{ id: teamId = firstId }, { id: opponentTeamId }] = this.choices;
    return (
      <>
        <View style={[styles.heads, ThemeStore.LightBottomBorderStyle]}>
          {this.renderHeader(0)}
          <KivoText bold centered color="secondary" style={styles.versus}>
            VS
          </KivoText>
          {this.renderHeader(1)}
        </View>
        <ScreenScrollView contentContainerStyle={styles.content}>
          {kind === teams && (
            <TextButton
              text="View games"
              isDisabled={!opponentTeamId}
              onPress={() => Navigation.GameViewer.Push({ sport, teamId, opponentTeamId })}
              style={styles.games}
            />
          )}
          <Loaded load={this.Load('Comparison')} placeholder={null}>
            {() => (
              <ComparisonColumns
                sides={[this.compared(0), this.compared(1)]}
                outdated={[this.isOutdated(0), this.isOutdated(1)]}
                comparisonStats={this.answered?.comparisonStats}
                onStatPress={this.openLeaders}
              />
            )}
          </Loaded>
        </ScreenScrollView>
      </>
    );
  }

  override render() {
    const { props } = this;
    return <Loaded load={this.Load()}>{() => this.renderComparison(props)}</Loaded>;
  }
}

export function PlayerCompareScreen({ route }: ScreenProps<'PlayerCompare'>) {
  const { sport, playerId } = route.params;
  // The route names one player, so the second side starts with the plus button. A new playerId
  // means a new key and so a fresh screen.
  return <CompareScreen key={playerId} kind={players} sport={sport} firstId={playerId} />;
}

export function TeamCompareScreen({ route }: ScreenProps<'TeamCompare'>) {
  const { sport, teamId, opponentTeamId } = route.params;
  // Both ids are in the key, since a change of either has to start again with new choices.
  return (
    <CompareScreen
      key={`${teamId} ${opponentTeamId}`}
      kind={teams}
      sport={sport}
      firstId={teamId}
      secondId={opponentTeamId}
    />
  );
}

const styles = StyleSheet.create({
  heads: { ...StyleConstants.Row, paddingHorizontal: 8 },
  versus: { width: 32 },
  vacant: { flex: 1, alignItems: 'center' },
  content: { paddingBottom: 48 },
  games: { alignSelf: 'center', marginTop: 8 },
});
