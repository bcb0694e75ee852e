/*
 * Draws one search result for a player, with picture, team badge, name, injury and details. The
 * props choose what a press does: it either hands the suggestion to `onChoose` or, with the follow
 * button shown, toggles the favourite through that button's ref. A checkbox and a button to the
 * player's page are optional extras.
 */
import { memo, useContext, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { Navigation } from '@/navigation/Navigation';
import { PlayerFavoriteButton } from '@/shared/favorites/PlayerFavoriteButton';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { Checkbox } from '@/ui/inputs/Checkbox';
import type { SuggestionProps } from '@/ui/inputs/searches';
import { BulletLine } from '@/ui/text/BulletLine';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { PlayerDetails } from './PlayerDetails';
import { PlayerInjuryStatusText } from './PlayerInjuryStatusText';

interface PlayerSuggestionProps extends SuggestionProps<'player'> {
  /** A press on the row then favourites the player, and chooses nothing. */
  showFollowButton?: boolean;
  /**
   * Only the favourite button uses it, so it has no effect without `showFollowButton`.
   */
  skinId?: Id | null;
  /** A button that opens the player's page. */
  showViewButton?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Widens the touch area of the 16-point icon to 48 high and 44 wide. The left side gets less, as
 * that is where the row's other controls sit.
 */
const ViewHitSlop = { top: 16, bottom: 16, left: 12, right: 16 };

/** A player's row in a search. A row that stands for no player, such as "No one", has no sport. */
export const PlayerSuggestion = memo(function PlayerSuggestion(props: PlayerSuggestionProps) {
  // `isSelected` falls back to false so that a checkbox row reports itself as unchecked and does
  // not leave the state out.
  const { suggestion, onChoose, showFollowButton, showViewButton, isSelected = false, isDisabled } = props;
  // `sport` is the test for a real player. Without it the picture gets no player, and neither the
  // favourite button nor the view button appears.
  const { id, sport, team, injuryStatus, injuryBodyPart } = suggestion;
  const name = PlayerDisplayTools.GetDisplayName(suggestion);
  const { primaryColor } = useContext(ThemeContext);
  // The name serves here as a type, the handle with `onToggleFollow`, and further down as the
  // component that fills the ref.
  const favorite = useRef<PlayerFavoriteButton>(null);
  // Following wins over the checkbox: a press then selects nothing, so a box to tick would
  // mislead. The row's role and `aria-checked` follow the same flag.
  const hasCheckbox = props.isCheckbox && !showFollowButton;

  const handlePress = () => {
    if (showFollowButton) favorite.current?.onToggleFollow();
    else onChoose(`@${suggestion.firstName ?? ''}`, suggestion);
  };

  return (
    <KivoTouchable
      hitSlop={null}
      role={hasCheckbox ? 'checkbox' : 'button'}
      aria-checked={hasCheckbox ? isSelected : undefined}
      isDisabled={isDisabled}
      onPress={handlePress}
      style={[styles.row, props.style, isDisabled && styles.disabled]}
    >
      <View style={styles.picture}>
        <PlayerImage player={sport && { ...suggestion, sport }} size={32} />
        {team && <TeamImage team={team} size={16} style={styles.team} />}
      </View>
      <View style={styles.content}>
        <BulletLine
          more={
            suggestion.hasInjuryInfo ? (
              <PlayerInjuryStatusText injuryStatus={injuryStatus} injuryBodyPart={injuryBodyPart} />
            ) : null
          }
        >
          <KivoText bold>{name}</KivoText>
        </BulletLine>
        <PlayerDetails details={suggestion.details} />
      </View>
      {hasCheckbox && <Checkbox isSelected={isSelected} style={styles.control} />}
      {showFollowButton && sport && (
        <PlayerFavoriteButton
          ref={favorite}
          type="quick"
          entityId={id}
          avatar={suggestion.avatar}
          sport={sport}
          skinId={props.skinId}
          style={styles.control}
        />
      )}
      {showViewButton && sport && (
        <TouchableIcon
          name="user"
          size={16}
          fill={primaryColor}
          aria-label={`View ${name}`}
          hitSlop={ViewHitSlop}
          style={styles.view}
          onPress={() => Navigation.Player.Push({ playerId: id, sport })}
        />
      )}
    </KivoTouchable>
  );
});

/**
 * The team badge is placed absolutely and hangs 4 points over the picture's lower right corner, so
 * it takes no width from the text. `content` fills what is left, which keeps the controls at the
 * right edge whatever the length of the name.
 */
const styles = StyleSheet.create({
  row: {
    ...StyleConstants.Row,
    minHeight: 32,
    paddingVertical: 6,
    paddingHorizontal: StyleConstants.ScreenPadding,
  },
  disabled: { opacity: StyleConstants.DisabledOpacity },
  picture: { marginRight: 10 },
  team: { position: 'absolute', right: -4, bottom: -4, zIndex: 1 },
  content: { flex: 1 },
  control: { marginLeft: 8 },
  view: { marginLeft: 16 },
});
