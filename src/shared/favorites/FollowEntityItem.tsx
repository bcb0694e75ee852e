/*
 * Draws one row of a draggable list: icon, texts, an optional move to the top and a favourite
 * button chosen by the kind of entity. The row holds no follow state. A press on it either opens
 * the entity's page or is handed through a ref to the favourite button, so that both ways of
 * toggling run the same code.
 */
import { memo, useContext, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import { ExploreEntities, type SportTypes } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { Navigation } from '@/navigation/Navigation';
import { EntityIcon } from '@/shared/entities/EntityIcon';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { DraggableListItem, type DraggableListItemProps } from '@/ui/lists/draggable/DraggableListItem';
import type { FeedItemFields } from '@/ui/lists/feed/FeedItem';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { EntityFavoriteButton } from './EntityFavoriteButton';
import { PlayerFavoriteButton } from './PlayerFavoriteButton';
import { TagFavoriteButton } from './TagFavoriteButton';
import { TeamFavoriteButton } from './TeamFavoriteButton';
import type { FollowWish } from './toggleFollow';

type Entity = FeedItemFields['FollowEntity'];

/**
 * The row supplies its own press handler and children, so a caller cannot pass them.
 */
interface FollowEntityItemProps extends Entity, Omit<DraggableListItemProps, 'onPress' | 'children'> {
  /**
   * Has no effect on a tag's row, because the tag button drops it.
   */
  skinId?: Id | null;
  showFollowButton?: boolean;
  /**
   * Called as soon as the change shows. The row passes on no callback for a change that is taken
   * back.
   */
  onFollowToggled?: FollowWish['onFollow'];
  /** In place of opening the entity's page. */
  toggleFollowOnPress?: boolean;
  /** With it, rows from `minBumpIndex` on offer a short cut for the long drag to the top. */
  onBumpToTop?: (entity: { type: ExploreEntities; sport: SportTypes; entityId: Id }) => unknown;
  minBumpIndex?: number;
}

/**
 * A type without an entry here gives a row without a favourite button, whatever `showFollowButton`
 * says.
 */
const buttons = {
  [ExploreEntities.Player]: PlayerFavoriteButton,
  [ExploreEntities.Team]: TeamFavoriteButton,
  [ExploreEntities.Tag]: TagFavoriteButton,
};

/** A player, a team or a tag in a list of favourites, or of what could become one. */
export const FollowEntityItem = memo(function FollowEntityItem(props: FollowEntityItemProps) {
  const { entityType, entityId, sport, label, avatar, backgroundColor, tag, detail, skinId } = props;
  // A row that is given no index counts as 0, so with the default minimum of 9 it does not offer
  // the move.
  const { showFollowButton = true, onBumpToTop, minBumpIndex = 9, index = 0, draggingId } = props;
  const { gray1Background } = useContext(ThemeContext);
  const button = useRef<EntityFavoriteButton>(null);
  // The capital letter matters: JSX would take a lower-case name for a built-in element.
  const Button = buttons[entityType];
  const entity = { type: entityType, sport, entityId };

  // `toggleFollowOnPress` relies on the favourite button being drawn. When it is hidden the ref is
  // null, and the optional call does nothing.
  const handlePress = () => {
    if (props.toggleFollowOnPress) void button.current?.onToggleFollow();
    else Navigation.NavigateToEntity(entity);
  };

  return (
    <DraggableListItem {...props} onPress={handlePress}>
      <EntityIcon
        entity={entityType}
        name={label}
        size={32}
        entityId={entityId}
        sport={sport}
        avatar={avatar}
        tag={tag}
        backgroundColor={backgroundColor}
      />
      <View style={styles.texts}>
        <KivoText>{label}</KivoText>
        {sport && (
          <KivoText type="label" color="secondary" bold style={styles.sport}>
            {SportTypeDisplay[sport]?.label ?? 'sport'}
            {detail ? StyleConstants.BulletSpaced + detail : null}
          </KivoText>
        )}
      </View>
      {onBumpToTop && index >= minBumpIndex && !draggingId && (
        <TouchableIcon
          name="anglesUp"
          size={16}
          aria-label="Move to top"
          hitSlop={StyleConstants.DefaultVerticalHitSlop}
          onPress={() => onBumpToTop(entity)}
          style={[styles.bump, gray1Background]}
        />
      )}
      {showFollowButton && Button && (
        <Button
          ref={button}
          type="quick"
          onFollow={props.onFollowToggled}
          entityId={entityId}
          sport={sport}
          avatar={avatar}
          skinId={skinId}
        />
      )}
    </DraggableListItem>
  );
});

const styles = StyleSheet.create({
  texts: { flex: 1, marginHorizontal: 8 },
  sport: { textTransform: 'uppercase' },
  bump: { width: 28, height: 28, borderRadius: 14, marginRight: 8 },
});
