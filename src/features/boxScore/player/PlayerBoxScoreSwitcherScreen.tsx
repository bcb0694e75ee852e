/*
 * Pages between the player box scores listed in the route's params, with a full box score screen
 * for each. The ids serve as the switcher's items and keys, and the strip shows the marked one and
 * hands a choice back through pick.
 */
import { observer } from 'mobx-react';
import { AppConfig } from '@/core/AppConfig';
import { WindowStore } from '@/core/stores/WindowStore';
import { RoutingTools } from '@/navigation/links/RoutingTools';
import { RoutingTypes } from '@/navigation/links/RoutingTypes';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { PlayerBoxScoreSwitcherSelector } from '@/shared/switcher/PlayerBoxScoreSwitcherSelector';
import { Switcher } from '@/shared/switcher/Switcher';
import { PlayerBoxScoreScreen } from './PlayerBoxScoreScreen';

/** Pages through a list of performances. */
export const PlayerBoxScoreSwitcherScreen = observer(function PlayerBoxScoreSwitcherScreen({
  route,
  navigation,
}: ScreenProps<'PlayerBoxScoreSwitcher'>) {
  // A route without a list gives an empty one, so the map below still runs.
  const { playerBoxScoreId, playerBoxScoreInfos = [] } = route.params;
  const inset = WindowStore.TopInsetPaddingWithConditionalBuffer;
  // A pick is written to the route's params on the web only; elsewhere the route keeps the id it
  // was opened with.
  return (
    <Switcher
      items={playerBoxScoreInfos.map((info) => info.playerBoxScoreId)}
      initialItem={playerBoxScoreId}
      keyOf={(id) => id}
      pathOf={(id) => RoutingTools.GetPath({ type: RoutingTypes.PlayerBoxScore, params: { id } })}
      onPick={(id) => AppConfig.IsWeb && navigation.setParams({ playerBoxScoreId: id })}
      renderStrip={({ marked, pick }) => (
        <PlayerBoxScoreSwitcherSelector
          playerBoxScoreInfos={playerBoxScoreInfos}
          selectedPlayerBoxScoreId={marked}
          onChange={pick}
          navigation={navigation}
          style={inset}
        />
      )}
      renderPage={(id) => <PlayerBoxScoreScreen playerBoxScoreId={id} navigation={navigation} />}
    />
  );
});
