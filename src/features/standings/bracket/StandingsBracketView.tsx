/*
 * Loads the bracket of one sport and shows it as tabs by round, or a message where there is none.
 * The answer feeds two places: its games go to GameStore, and the bracket itself stays here for
 * rendering.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { StandingsBracketRecord } from '@/api/records/standings';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { GameStore } from '@/models/sports/GameStore';
import { Loaded } from '@/ui/feedback/Loaded';
import { KivoText } from '@/ui/text/KivoText';
import { roundsOf } from './rounds';
import { StandingsBracketTabs } from './StandingsBracketTabs';

type StandingsBracketViewProps = Parameters<typeof Api.StandingsBracket.GetBracketForSport>[0];

/** One bracket: key it by its season and conference. */
@FetchEnabled
@observer
export class StandingsBracketView extends ScreenComponent<StandingsBracketViewProps> {
  @observableRef private accessor bracket: StandingsBracketRecord | undefined;

  Fetch = { Default: () => Api.StandingsBracket.GetBracketForSport(this.props) };

  HandleFetch: FetchHandlers<StandingsBracketView> = {
    Default: ({ bracket }) => {
      // rounds maps each round to a list, and flat() makes one list of them. A missing bracket
      // gives an empty one, so AddGames then receives no games.
      const entries = Object.values(bracket?.rounds ?? {}).flat();
      GameStore.AddGames({
        games: entries.flatMap(({ gameDetails }) => gameDetails ?? []).map(({ game }) => game),
      });
      // Set after the games are added, so that they are handed to the store before the rounds
      // render.
      this.bracket = bracket;
    },
  };

  private renderBracket() {
    const { bracket } = this;
    const rounds = bracket ? roundsOf(bracket) : [];
    // The key remounts the tabs when defaultTab changes, since they read it just once, for their
    // initial state.
    if (bracket && rounds.length > 0)
      return <StandingsBracketTabs key={bracket.defaultTab} bracket={bracket} rounds={rounds} />;
    return (
      <KivoText type="bigBody" color="secondary" centered style={styles.message}>
        Bracket not available
      </KivoText>
    );
  }

  override render() {
    return <Loaded load={this.Load()}>{() => this.renderBracket()}</Loaded>;
  }
}

const styles = StyleSheet.create({ message: { paddingVertical: 16, paddingHorizontal: 32 } });
