/*
 * Loads a game's shots and draws them on two courts, with choices below for the period and for
 * makes or misses. A fetch replaces the list of shots, while the choices change observable fields
 * that render reads, so a choice filters what is already loaded and asks the server for nothing.
 * Becoming visible again requests the shots anew, through a throttle. The choices survive such a
 * refresh because the fetch handler leaves them alone.
 */
import throttle from 'es-toolkit/compat/throttle';
import { action, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { ShotRecord } from '@/api/records/boxScores';
import type { SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import type { GameModel } from '@/models/sports/GameModel';
import { ShotChart } from '@/shared/visuals/basketball/ShotChart';
import { shotPeriods } from '@/shared/visuals/basketball/shotPeriods';
import { ChartChoice } from '@/shared/visuals/ChartChoice';
import { SpinnerOverlay } from '@/ui/feedback/SpinnerOverlay';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface GameShotChartProps {
  game: GameModel;
  sport: SportTypes;
  /** Each return to the tab brings fresh shots. */
  isVisible: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * In milliseconds, the shortest time between two loads that come from returning to the tab.
 */
const RefreshEveryMs = 10_000;

/** Both teams' shots, each on its own half court. */
@ReactionEnabled
@FetchEnabled
@observer
export class GameShotChart extends ScreenComponent<GameShotChartProps> {
  /**
   * Observed by reference: a new list redraws the chart, but a push into the old one would go
   * unnoticed.
   */
  @observableRef accessor shots: readonly ShotRecord[] = [];
  /**
   * Null until a period is picked, which leaves the shots of all periods in.
   */
  @observable accessor period: number | null = null;
  @observable accessor showMakes = true;
  @observable accessor showMisses = true;

  Fetch = {
    // Reads the props when it is called, so a refresh asks for the game shown at that time.
    Default: () => Api.Game.GetShotChart({ sport: this.props.game.sport, gameId: this.props.game.id }),
  };

  HandleFetch: FetchHandlers<GameShotChart> = {
    Default: ({ shots }) => {
      // An answer without shots empties the list, and with it the chart disappears.
      this.shots = shots ?? [];
    },
  };

  Reactions = [
    { func: () => this.observedProps.isVisible, action: (isVisible: boolean) => isVisible && this.refresh() },
  ];

  /**
   * The first call goes through at once and later ones within the ten seconds are dropped. With
   * trailing off they aren't made up for afterwards either: returns at 0, 4 and 11 seconds load at
   * 0 and 11.
   */
  private readonly refresh = throttle(() => void this.Request(), RefreshEveryMs, { trailing: false });

  @action private selectPeriod(period: number | null) {
    // A press on the choice that is already on gives no haptic feedback.
    if (period === this.period) return;
    HapticFeedbackTools.LightImpact();
    this.period = period;
  }

  /**
   * The two switches are independent, so both can be off.
   */
  @action private toggle(kind: 'showMakes' | 'showMisses') {
    HapticFeedbackTools.LightImpact();
    this[kind] = !this[kind];
  }

  override render() {
    const { game, sport, style } = this.props;
    const { shots, period, showMakes, showMisses } = this;
    // This looks at the unfiltered list, so a period without shots keeps its courts and its
    // choices. It also means that the first load shows no spinner, which covers the courts of
    // later loads only.
    if (shots.length === 0) return null;
    // A game that has no period yet counts as being in period 0.
    const { periods, overtimePeriod } = shotPeriods(sport, game.period ?? 0);
    // Both courts get the full list and the same filters. The teamId passed beside them is what
    // tells the two apart.
    const court = { shots, period, overtimePeriod, showMakes, showMisses, ratio: 2 };
    return (
      <View style={[styles.chart, style]}>
        <KivoTextHeader style={styles.header}>Shot chart</KivoTextHeader>
        <View style={styles.courts}>
          <ShotChart
            {...court}
            teamId={game.awayTeamId}
            team={game.awayTeam}
            teamImageStyle={styles.awayLogo}
            style={[styles.awayCourt, ThemeStore.Borders.Gray1]}
          />
          <ShotChart
            {...court}
            teamId={game.homeTeamId}
            team={game.homeTeam}
            teamImageStyle={styles.homeLogo}
          />
          {this.Fetching.Default && <SpinnerOverlay fill={ThemeStore.Colors.Text} />}
        </View>
        <View style={styles.choices}>
          {periods.map(({ text, period: each }) => (
            <ChartChoice
              key={text}
              text={text}
              isOn={each === period}
              onPress={() => this.selectPeriod(each)}
            />
          ))}
        </View>
        <View style={styles.choices}>
          <ChartChoice text="Makes" isOn={showMakes} onPress={() => this.toggle('showMakes')} />
          <ChartChoice text="Misses" isOn={showMisses} onPress={() => this.toggle('showMisses')} />
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  chart: { paddingTop: StyleConstants.VerticalItemPadding, gap: 6 },
  header: { marginLeft: StyleConstants.ScreenPadding },
  courts: { flexDirection: 'row', justifyContent: 'space-between', overflow: 'hidden' },
  awayCourt: { borderRightWidth: 1 },
  awayLogo: { left: 4, bottom: 4 },
  homeLogo: { right: 4, bottom: 4 },
  choices: { flexDirection: 'row', justifyContent: 'center' },
});
