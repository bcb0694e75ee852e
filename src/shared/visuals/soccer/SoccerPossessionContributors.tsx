/*
 * Shows the players who contributed to a play's possession as a row of faces, or nothing when
 * there are none. The list comes from the play; the selection is owned by the parent, which passes
 * the selected id down and hears of presses through the callback. With the callback the faces are
 * buttons, without it plain pictures. The row either scrolls sideways or wraps, with the same
 * items in both cases.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { PossessionContributor } from '@/api/records/playDetails';
import type { PlayModel } from '@/models/sports/PlayModel';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoImage } from '@/ui/images/KivoImage';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface SoccerPossessionContributorsProps {
  play: PlayModel;
  onContributorPress?: (playerId: Id) => void;
  /** The others are dimmed. */
  selectedContributorId?: Id;
  hideJersey?: boolean;
  /** Further lines in place of one that scrolls. */
  wrap?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface ContributorItemProps
  extends Pick<SoccerPossessionContributorsProps, 'onContributorPress' | 'hideJersey'> {
  contributor: PossessionContributor;
  /**
   * Kept apart from hasSelection so that a face can tell "another one is chosen" from "nobody is".
   * With player 1 chosen out of three, 2 and 3 are dimmed; with no choice, none is.
   */
  isSelected: boolean;
  hasSelection: boolean;
}

/** The faces of those who had a part in the possession that led to a play. */
export const SoccerPossessionContributors = observer(function SoccerPossessionContributors(
  props: SoccerPossessionContributorsProps,
) {
  const { play, onContributorPress, selectedContributorId, hideJersey, wrap, style } = props;
  const contributors = play.additionalInfo?.possessionStats?.contributors;
  if (!contributors?.length) return null;
  // Keyed by player, so a player may appear just once in the list.
  const items = contributors.map((contributor) => (
    <ContributorItem
      key={contributor.playerId}
      contributor={contributor}
      onContributorPress={onContributorPress}
      hideJersey={hideJersey}
      isSelected={contributor.playerId === selectedContributorId}
      hasSelection={selectedContributorId !== undefined}
    />
  ));
  // The scroller's negative margin cancels the screen padding and its content adds the same
  // padding back. The row can thus slide to the screen's edges while the first face stays in line
  // with the rest.
  return wrap ? (
    <View style={[styles.lines, style]}>{items}</View>
  ) : (
    <HorizontalScrollView style={[styles.scroller, style]} contentContainerStyle={styles.line}>
      {items}
    </HorizontalScrollView>
  );
});

function ContributorItem(props: ContributorItemProps) {
  const { contributor, isSelected, hasSelection, onContributorPress, hideJersey } = props;
  const { playerId, player, emojiId } = contributor;
  const { background } = useContext(ThemeContext);
  // The badge and emoji conditions end in null because React Native does not accept a bare 0 or
  // empty string directly inside a view. The theme background sits behind the number to keep it
  // readable where it overlaps the picture.
  const face = (
    <View style={hasSelection && !isSelected && styles.dimmed}>
      <PlayerImage player={player} size={32} />
      {!hideJersey && player.jersey ? (
        <View style={[styles.jersey, background]}>
          <KivoText type="fine" bold>
            {player.jersey}
          </KivoText>
        </View>
      ) : null}
      {emojiId ? <KivoImage emojiId={emojiId} size={12} style={styles.emoji} /> : null}
    </View>
  );
  // A face that does nothing gets no button, and so no label or selected state either. The label
  // of a pressable one is the display name, or the last name when that is missing.
  if (!onContributorPress) return face;
  return (
    <KivoTouchable
      aria-label={player.displayName ?? player.lastName}
      aria-selected={isSelected}
      hitSlop={StyleConstants.DefaultSmallHitSlop}
      onPress={() => onContributorPress(playerId)}
    >
      {face}
    </KivoTouchable>
  );
}

/**
 * The jersey badge and the emoji are positioned absolutely and hang slightly over opposite lower
 * corners, so neither changes the size of the face or the spacing of the row.
 */
const styles = StyleSheet.create({
  lines: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingVertical: 8 },
  scroller: { flexGrow: 0, marginHorizontal: -StyleConstants.ScreenPadding },
  line: { gap: 12, paddingVertical: 8, paddingHorizontal: StyleConstants.ScreenPadding },
  dimmed: { opacity: 0.4 },
  jersey: { position: 'absolute', left: -6, bottom: -4, paddingHorizontal: 3, borderRadius: 6 },
  emoji: { position: 'absolute', right: -2, bottom: -2 },
});
