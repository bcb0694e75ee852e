/*
 * Draws one touchable spot of the graph: up to two overlapping avatars and a badge that counts the
 * rest. Filtered players win the visible places, then followed ones. The frame's width follows
 * from how many heads are shown and whether there is a badge, and the frame is then centred on the
 * given left. A press hands all the ids to the parent, not just the visible ones.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { FollowTypes, type SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import type { FilteredPlayers, PlayerPositionMap } from '@/features/game/tracker/geometry';
import type { PlayerDataMap } from '@/features/game/tracker/Tracker';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { OverflowBadge } from './OverflowBadge';

interface PositionGraphNodeProps {
  playerIds: readonly number[];
  playerDataMap: PlayerDataMap;
  filteredPlayers: FilteredPlayers;
  playerPositionMap: PlayerPositionMap;
  avatarSize: number;
  sport: SportTypes;
  /** Of the middle of its upper edge. */
  left: number;
  top: number;
  zIndex: number;
  /** With all its players, shown or not. */
  onPress: (playerIds: readonly number[]) => void;
}

const MaxAvatars = 2;
/**
 * How far each head covers its neighbour; the step between heads is the avatar size less this.
 */
const Overlap = 10;
/**
 * Width of the coloured border. Heads are shifted up and left by as much, so that the picture and
 * not the border lines up with the frame.
 */
const Ring = 2;

/** The players who stand on one score after one hole: two heads, and the number of the others. */
export const PositionGraphNode = observer(function PositionGraphNode(props: PositionGraphNodeProps) {
  const { playerIds, playerDataMap, filteredPlayers, playerPositionMap, avatarSize, sport, top, zIndex } =
    props;
  const { background } = useContext(ThemeContext);
  // Must stay below the hook, since React needs the same hooks to run on each render.
  if (playerIds.length === 0) return null;

  // Filtered ranks 2, followed 1, anyone else 0.
  const priorityOf = (entityId: number) =>
    filteredPlayers?.has(entityId)
      ? 2
      : Number(AuthStore.GetIsFollowing({ entityId, type: FollowTypes.Player, sport }));
  // Sorts a copy, because sort works in place and the ids belong to the parent. The sort is
  // stable, so equal ranks keep their given order.
  const shown = [...playerIds].sort((a, b) => priorityOf(b) - priorityOf(a)).slice(0, MaxAvatars);
  const overflow = playerIds.length - shown.length;
  const step = avatarSize - Overlap;
  // With avatars of 28 the step is 18: one head takes 28, two take 46, and two with a badge take
  // 28 + 2 * 18 = 64.
  const width = avatarSize + (shown.length - (overflow > 0 ? 0 : 1)) * step;
  // Placed by its own width: on Android a press does not reach what hangs out of its parent.
  const frame = {
    left: props.left - width / 2,
    top,
    zIndex,
    width,
    height: avatarSize,
    borderRadius: avatarSize,
  };
  return (
    <KivoTouchable
      aria-label={playerIds.map((id) => playerDataMap[id]?.lastName).join(', ')}
      hitSlop={null}
      style={[styles.node, background, frame]}
      onPress={() => props.onPress(playerIds)}
    >
      {shown.map((id, index) => {
        // When filteredPlayers is undefined everybody counts as active; otherwise those outside it
        // get a black ring and are slightly faded.
        const isActive = filteredPlayers?.has(id) ?? true;
        const look = {
          left: index * step - Ring,
          zIndex: MaxAvatars - index,
          borderRadius: avatarSize,
          borderColor: (isActive && playerPositionMap.get(id)?.color) || 'black',
          opacity: isActive ? 1 : 0.8,
        };
        return (
          <View key={id} style={[styles.avatar, background, look]}>
            <PlayerImage player={playerDataMap[id]} size={avatarSize} />
          </View>
        );
      })}
      {overflow > 0 && (
        <OverflowBadge count={overflow} left={shown.length * step + 8} avatarSize={avatarSize} />
      )}
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  node: { position: 'absolute' },
  avatar: { position: 'absolute', top: -Ring, borderWidth: Ring },
});
