/*
 * Draws a drawer with an optional header over a list of options and decides what a press on an
 * option does. `Menu` reports the chosen value to `handleChoice`, which either answers the opener
 * through `onConfirm` or navigates and leaves the opener unanswered. A press on the header takes a
 * separate path through `openHeaderLink`. No state is kept here: `selectedValue` goes to `Menu` as
 * it came.
 */
import { StyleSheet } from 'react-native';
import type { Id, Season } from '@/api/records/common';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { type KarmaEntity, Navigation } from '@/navigation/Navigation';
import { Menu } from '@/ui/menus/Menu';
import { type MenuOption, type OnChoose, reportedBy } from '@/ui/menus/MenuOption';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { DrawerScrollView } from './DrawerScrollView';
import { MenuModalHeader } from './MenuModalHeader';
import type { ModalProps } from './ModalProps';

interface HeaderLink {
  entityType: ActivityEntities;
  entityId: Id;
  sport?: SportTypes;
  season?: Season;
}

export interface MenuModalProps<Value> extends ModalProps<{ value: Value; controlValue?: unknown }> {
  options: readonly MenuOption<Value>[];
  selectedValue?: unknown;
  header?: string | null;
  /** Shown only under a header. */
  description?: string | null;
  subDescription?: string | null;
  /** Makes the header a link to a player or a team. */
  headerPressParams?: HeaderLink | null;
  /** A press opens the option's `entityParams` above the menu, which stays open. */
  isEntityNavigation?: boolean;
  /** Likewise, where each value is a `KarmaEntity`. */
  isKarmaEntityNavigation?: boolean;
}

/**
 * An entity type other than these two matches neither line, so the press then does nothing.
 */
function openHeaderLink({ entityType, entityId, sport, season }: HeaderLink) {
  if (entityType === ActivityEntities.Player) Navigation.Player.Push({ playerId: entityId, sport, season });
  if (entityType === ActivityEntities.Team) Navigation.Team.Push({ teamId: entityId, sport, season });
}

/** Lets the user choose one of a few things. */
export function MenuModal<Value>(props: MenuModalProps<Value>) {
  const { options, selectedValue, header, description, subDescription, headerPressParams } = props;
  const { isEntityNavigation, isKarmaEntityNavigation, onConfirm } = props;

  const handleChoice: OnChoose<Value> = (value, controlValue) => {
    // Tested first, so it wins if both navigation flags are set. The types do not tie the flag to
    // `Value`, hence the cast: the opener has to supply karma entities as values.
    if (isKarmaEntityNavigation) return Navigation.NavigateToKarmaEntity({ entity: value as KarmaEntity });
    if (!isEntityNavigation) return onConfirm({ value, controlValue });
    // The handler gets a value and not its option, so the option is looked up by what it reports.
    // If two report the same value, the first one's `entityParams` count; an option without them
    // makes the press do nothing.
    const entity = options.find((option) => reportedBy(option) === value)?.entityParams;
    return entity && Navigation.NavigateToEntity(entity);
  };

  return (
    <DrawerScrollView contentContainerStyle={styles.content}>
      {header ? (
        <MenuModalHeader
          header={header}
          description={description}
          subDescription={subDescription}
          onHeaderPress={headerPressParams ? () => openHeaderLink(headerPressParams) : undefined}
        />
      ) : null}
      <Menu options={options} selectedValue={selectedValue} onConfirm={handleChoice} />
    </DrawerScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: StyleConstants.VerticalItemPadding, gap: 4 },
});
