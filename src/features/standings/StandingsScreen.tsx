/*
 * Shows one sport's standings below a switcher of sports. An answer from the server becomes a new
 * StandingsChoice, which holds season, conference and view mode; the selectors call its bound
 * methods, and the observed fields they change draw the screen again. renderStandings picks from
 * the choice and its info what to show: player rankings, a message, conference tabs, a table or a
 * bracket. A switch of sport discards the choice and sends a new request.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import { RankingEntities, type SportTypes } from '@/constants/SharedConstants';
import { PlayerRankingsSports } from '@/constants/sports/SportGameTables';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HomeStore } from '@/core/stores/HomeStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { Loaded } from '@/ui/feedback/Loaded';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { Selector } from '@/ui/inputs/Selector';
import { SportSwitcher } from '@/ui/inputs/SportSwitcher';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { StandingsBracketView } from './bracket/StandingsBracketView';
import { hasFeaturesFor } from './hasFeaturesFor';
import { PlayerRankingsListDisplay } from './PlayerRankingsListDisplay';
import { StandingsChoice } from './StandingsChoice';
import { StandingsListDisplay } from './table/StandingsListDisplay';

/**
 * One of the two is enough: an entry for player rankings, or features for teams.
 */
const hasStandings = (sport: SportTypes) =>
  PlayerRankingsSports[sport] || hasFeaturesFor(RankingEntities.Team)(sport);

@FetchEnabled
@observer
export class StandingsScreen extends ScreenComponent<ScreenProps<'Standings'>> {
  /**
   * Must stay above wishes and sport, whose initialisers read it.
   */
  private readonly params = this.props.route.params ?? {};
  /**
   * What the next StandingsChoice starts from: the route's params at first, and the season alone
   * after a switch of sport.
   */
  private wishes = this.params;
  @observable private accessor sport: SportTypes = this.params.sport ?? HomeStore.Sport;
  @observableRef private accessor choice: StandingsChoice | null = null;

  /**
   * The sport is read when the request is made, so the same entry serves after a switch.
   */
  Fetch = { Default: () => Api.Team.GetStandingsInfo({ sport: this.sport }) };

  HandleFetch: FetchHandlers<StandingsScreen> = {
    Default: ({ info }) => {
      this.choice = new StandingsChoice(info, this.wishes);
    },
  };

  @actionBound private handleSportChange(sport: SportTypes) {
    this.sport = sport;
    // Emptied together with the change of sport, so the old standings are not drawn under the new
    // one. It also unmounts the player rankings, whose list keeps the sport it was made with.
    this.choice = null;
    // A conference or division in the route belongs to the sport it came with. The season is the
    // route's, not one picked on the screen since.
    this.wishes = { season: this.params.season };
    // Comes last, as the request needs the sport set above.
    this.Request('Default', { isReset: true });
  }

  /**
   * Without seasons there is no bar, and so no toggle between table and bracket. The toggle also
   * needs tabs from the server and a bracket that covers the conference in view.
   */
  private renderSeasons(choice: StandingsChoice) {
    const { seasons, viewModeTabs } = choice.info;
    if (!seasons?.length) return null;
    return (
      <View style={[styles.seasons, ThemeStore.ItemBorderedStyle]}>
        <Selector
          options={seasons.map(({ season, label }) => ({ value: season, label }))}
          selectedValue={choice.season}
          onChange={choice.chooseSeason}
          style={styles.season}
        />
        {choice.selectedConferenceHasBracket && viewModeTabs && (
          <View style={styles.viewModes}>
            <PillToggle
              tabs={viewModeTabs}
              value={choice.viewMode}
              onChange={choice.chooseViewMode}
              isScrollable={false}
            />
          </View>
        )}
      </View>
    );
  }

  private renderStandings(choice: StandingsChoice) {
    const { sport, params } = this;
    const { info, season, conference, viewMode, bracketConference } = choice;
    const hasConferences = Boolean(info.conferences?.length);
    // The keys mount a new table or bracket for another season or conference, dropping the state
    // of the old one. For a bracket of the whole league the conference is undefined, so 2023 gives
    // the key 2023_undefined whichever conference is chosen.
    return (
      <>
        {this.renderSeasons(choice)}
        {info.playerRankings && <PlayerRankingsListDisplay sport={sport} info={info.playerRankings} />}
        {info.notSupportedMessage ? (
          <KivoText type="bigBody" centered numberOfLines={null} style={styles.message}>
            {info.notSupportedMessage}
          </KivoText>
        ) : null}
        {hasConferences && choice.isByConference && (
          <PillToggle
            tabs={info.conferences}
            value={conference}
            onChange={choice.chooseConference}
            style={ThemeStore.ItemBorderedStyle}
          />
        )}
        {viewMode === 'table' && hasConferences && (
          <StandingsListDisplay
            key={`${conference}_${season}`}
            sport={sport}
            season={season}
            conference={conference}
            info={info}
            defaultDivision={choice.defaultDivision}
            initialTeamId={params.teamId}
            initialSport={params.sport}
          />
        )}
        {viewMode === 'bracket' && (
          <StandingsBracketView
            key={`${season}_${bracketConference}`}
            sport={sport}
            season={season}
            conference={bracketConference}
          />
        )}
      </>
    );
  }

  override render() {
    // Both are read during this observed render, since Loaded calls its function later.
    const { sport, choice } = this;
    return (
      <>
        <SportSwitcher selectedSport={sport} onChange={this.handleSportChange} sportFilter={hasStandings} />
        <Loaded load={this.Load()}>{() => choice && this.renderStandings(choice)}</Loaded>
      </>
    );
  }
}

const styles = StyleSheet.create({
  seasons: { ...StyleConstants.Row, justifyContent: 'space-between' },
  season: { borderBottomWidth: 0 },
  viewModes: { marginLeft: 'auto', paddingRight: 8 },
  message: { paddingVertical: 16, paddingHorizontal: 32 },
});
