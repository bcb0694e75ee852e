/*
 * Lets the user say what a tracked line is about: the tabs set the kind, and the button beside
 * them opens a player search or a menu of games. The component keeps no choice of its own. It
 * reads the kind and the subject from the draft and passes new choices to the draft's methods.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { type LineDraft, matchupOf } from './LineDraft';

interface EntityPickerProps {
  draft: LineDraft;
  sport: SportTypes;
}

/** Whose stat the line is about: first the kind, then which one. */
export const EntityPicker = observer(function EntityPicker({ draft, sport }: EntityPickerProps) {
  const { primaryBorder, primary33Background } = useContext(ThemeContext);
  const { entityType, subject } = draft;
  // While the draft has no games, the search gets an empty list of ids and the menu no options.
  const { tabs, games = [] } = draft.info;

  // Player is the one kind with a search; any other kind is chosen by its game.
  const pick = async () => {
    if (entityType === ActivityEntities.Player) {
      const gameIds = games.map(({ id }) => id);
      const { player } = await ModalStore.Modals.PlayerSearch({ gameIds, includeNoOneOption: false, sport });
      // Leaving the modal without a choice keeps the draft's present subject.
      if (player) draft.ChoosePlayer(player);
    } else {
      // The game's id is also the option's value, so the menu's answer can go straight to the
      // draft.
      const options = games.map((game) => ({ id: game.id, value: game.id, label: matchupOf(game) }));
      const { value } = await ModalStore.Modals.Menu({ options });
      if (value) draft.ChooseGame(value);
    }
  };

  // The button has two looks: an outline with a prompt naming the kind until there is a subject,
  // then a filled background with the subject's label and, if it has one, its picture.
  return (
    <View style={styles.row}>
      <View role="tablist" style={styles.tabs}>
        {tabs.map(({ value, label }) => (
          <KivoTouchable
            key={value}
            role="tab"
            aria-selected={value === entityType}
            onPress={() => draft.ChooseEntityType(value)}
          >
            <KivoText type="bigBody" color={value === entityType ? 'primary' : 'default'} bold>
              {label}
            </KivoText>
          </KivoTouchable>
        ))}
      </View>
      <KivoTouchable
        role="button"
        onPress={pick}
        style={[styles.picker, subject ? primary33Background : [styles.outline, primaryBorder]]}
      >
        {subject?.avatarSource ? <KivoImage source={subject.avatarSource} size={24} /> : null}
        <KivoText color={subject ? 'default' : 'primary'} bold style={styles.label}>
          {subject ? subject.label : `Select ${entityType}...`}
        </KivoText>
      </KivoTouchable>
    </View>
  );
});

const { Row, ScreenPadding } = StyleConstants;

/**
 * The button's radius of 16 is half its height of 32, which makes its ends round. The button and
 * its label may both shrink, so a long name yields to the tabs.
 */
const styles = StyleSheet.create({
  row: { ...Row, height: 56, gap: 16, paddingHorizontal: ScreenPadding },
  tabs: { flexDirection: 'row', gap: 16 },
  picker: {
    ...Row,
    flexShrink: 1,
    height: 32,
    gap: 6,
    marginLeft: 'auto',
    paddingHorizontal: 12,
    borderRadius: 16,
  },
  outline: { borderWidth: 1 },
  label: { flexShrink: 1 },
});
