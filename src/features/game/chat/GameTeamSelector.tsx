/*
 * Fetches the user's side and both supporter counts, then draws one button for each side from that
 * single record. A press sends the choice to the server first; the record is changed locally only
 * once the server has accepted it, so a refusal leaves the buttons as they were. After a success
 * the new counts are worked out here and not fetched again.
 */
import { action, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { TeamSelectInfo } from '@/api/records/games';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { isSameId } from '@/core/tools/isSameId';
import type { GameModel } from '@/models/sports/GameModel';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { SupporterButton } from './SupporterButton';

interface GameTeamSelectorProps {
  game: GameModel;
  style?: StyleProp<ViewStyle>;
}

/** Which side the user is on in this game, and how many are on each. */
@FetchEnabled
@observer
export class GameTeamSelector extends ScreenComponent<GameTeamSelectorProps> {
  /**
   * Only the reference is observed, so a change has to replace the whole record; writing to a
   * field of it would redraw nothing. It is empty until the first reply.
   */
  @observableRef private accessor info: Partial<TeamSelectInfo> = {};

  Fetch = { Default: () => Api.Game.GetTeamSelectInfo(this.gameKey) };

  HandleFetch: FetchHandlers<GameTeamSelector> = {
    Default: ({ info }) => {
      this.info = info ?? {};
    },
  };

  private get gameKey() {
    return { gameId: this.props.game.id, sport: this.props.game.sport };
  }

  /**
   * Both sides share this one wrapper, so while a choice is being sent its IsBusy disables both
   * buttons, not just the pressed one.
   */
  private readonly selectTeam = oneAtATime(async (teamId: Id) => {
    HapticFeedbackTools.LightImpact();
    // Nothing below runs on a failure: no toast, and the counts and the selection stay.
    if (!(await send(Api.Game.SelectTeam({ ...this.gameKey, teamId })))) return;
    ToastStore.Success({ message: 'Your comments will show you as a team supporter' });
    this.moveTo(teamId);
  });

  /** The user counts once: on the new side, and no longer on the one before. */
  @action private moveTo(teamId: Id) {
    const { selectedTeamId, awayCount, homeCount } = this.info;
    const { awayTeamId, homeTeamId } = this.props.game;
    // Gives 1 for the side joined, -1 for the side left and 0 where neither or both apply. With 11
    // and 20 and the user going from away to home, away gets 0 - 1 and becomes 10, home gets 1 - 0
    // and becomes 21. Choosing the same side again gives 1 - 1, so nobody is counted twice.
    const change = (sideId?: Id | null) =>
      Number(isSameId(sideId, teamId)) - Number(isSameId(sideId, selectedTeamId));
    // Selection and counts change in one assignment, so no render sees the new side with the old
    // numbers. A missing count starts from 0.
    this.info = {
      selectedTeamId: teamId,
      awayCount: (awayCount ?? 0) + change(awayTeamId),
      homeCount: (homeCount ?? 0) + change(homeTeamId),
    };
  }

  private renderSide(side: 'away' | 'home') {
    const { game } = this.props;
    // May be missing, in which case a press does nothing.
    const teamId = game[`${side}TeamId`];
    // Before the load is done the count is passed as null and the button is disabled and
    // unselected, so that an unknown count is not shown as 0.
    const { HasLoaded } = this.Load();
    return (
      <SupporterButton
        team={game[`${side}Team`]}
        count={HasLoaded ? (this.info[`${side}Count`] ?? 0) : null}
        isSelected={HasLoaded && isSameId(teamId, this.info.selectedTeamId)}
        isDisabled={!HasLoaded || this.selectTeam.IsBusy}
        onPress={() => teamId && this.selectTeam(teamId)}
      />
    );
  }

  override render() {
    return (
      <View style={[styles.selector, this.props.style]}>
        <View style={styles.sides}>
          {this.renderSide('away')}
          {this.renderSide('home')}
        </View>
        <KivoText type="fine" color="secondary" centered disableFontSizeScaling>
          Pick a team to show on your comments
        </KivoText>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  selector: { gap: 6, paddingTop: 8, paddingHorizontal: StyleConstants.ScreenPadding },
  sides: { flexDirection: 'row', gap: 4 },
});
