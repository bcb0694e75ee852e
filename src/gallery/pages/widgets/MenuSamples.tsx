/*
 * Gathers menu rows, switches, header bars and search controls, with handlers that mostly answer
 * by toast so that a press can be seen to arrive. Two pieces of state tie samples together: one
 * flag drives both a checkbox and a switch, and one query feeds both the search field and its
 * loading line. The option rows are fixed data shared by every render.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ToastStore } from '@/core/stores/ToastStore';
import { MediaTools } from '@/core/tools/MediaTools';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { longText, team, user } from '@/gallery/sampleData';
import { SelectorButton } from '@/ui/buttons/SelectorButton';
import { SearchLoading } from '@/ui/feedback/SearchLoading';
import { SpinnerOverlay } from '@/ui/feedback/SpinnerOverlay';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { SearchInput } from '@/ui/inputs/SearchInput';
import { SwitchInput } from '@/ui/inputs/SwitchInput';
import { SwipeOptionsControl } from '@/ui/lists/SwipeOptionsControl';
import { Menu } from '@/ui/menus/Menu';
import { MenuItem } from '@/ui/menus/MenuItem';
import type { MenuOption } from '@/ui/menus/MenuOption';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';

/**
 * Takes any number of arguments of any type, so it can be passed straight in as a handler whatever
 * the component calls it with. `join` turns null and undefined into nothing, and a plain object
 * into "[object Object]".
 */
const say = (...words: unknown[]) => ToastStore.Info({ message: words.join(' ') });

/**
 * Each row tries another mix of the optional fields. The value 'chosen' is the one the menu below
 * passes as `selectedValue`, so renaming it here alone would leave no row selected. Rows with
 * `controlParams` carry a second value for the control, apart from their own: the last row has
 * 'delete' for itself and 'all' for its control.
 */
const options: MenuOption<string>[] = [
  { value: 'chosen', label: 'With an icon', icon: 'star' },
  { value: 'crest', label: 'With a picture', imageSource: MediaTools.GetTeamImagePath(team), detail: '12' },
  { value: 'news', label: 'Unseen', icon: 'bell', isBadged: true, detail: 'New', isDetailBadge: true },
  { value: 'swatch', label: 'Colour', color: team.primaryColorKivo, hasChevron: true, isLastOfSection: true },
  { value: 'long', label: longText, description: longText, detail: 'Off' },
  { value: 'album', label: 'With a control', controlParams: { name: 'pencil', controlValue: 'edit' } },
  {
    value: 'delete',
    label: 'Delete',
    labelColor: 'red',
    controlParams: { label: 'All', controlValue: 'all' },
  },
];

export function MenuSamples() {
  // Shared by the "Goals" checkbox and the "Haptics" switch, so changing either one moves the
  // other. The checkbox negates the current value, while the switch stores the value it is handed.
  const [isOn, setIsOn] = useState(true);
  // Typing updates the field and the first SearchLoading together. The second one ignores the
  // query: it is fixed as finished with 3 results.
  const [query, setQuery] = useState('');
  // Built inside the component but dependent on none of its state. The actions only raise a toast,
  // so the row stays in place after "Remove".
  const swipeOptions = [
    { label: 'Mute', onPress: () => say('Muted') },
    { label: 'Remove', isPrimary: true, onPress: () => say('Removed') },
  ];
  // The "Saving" row and the disabled switch pass `say` as their handler, so if either did report
  // a press it would show as a toast. The header bars come in two forms: one is given cancel and
  // confirm handlers, the other left and right ones.
  return (
    <Samples>
      <Section title="Rows">
        <Sample label="With options behind it: swipe left" isWide>
          <SwipeOptionsControl name="Courtside chat" options={swipeOptions}>
            <MenuItem value="Opened" label="Courtside chat" description="See you there" onConfirm={say} />
          </SwipeOptionsControl>
        </Sample>
        <Sample label="A menu" isWide>
          <Menu options={options} selectedValue="chosen" onConfirm={say} />
        </Sample>
        <Sample label="Small: a checkbox, and busy" isWide isStaged>
          <MenuItem
            id={1}
            label="Goals"
            rowSize="sm"
            isCheckbox
            isSelected={isOn}
            onConfirm={() => setIsOn(!isOn)}
          />
          <MenuItem id={2} label="Saving" rowSize="sm" isLoading onConfirm={say} />
        </Sample>
        <Sample label="Switches" isWide>
          <SwitchInput
            label="Haptics"
            description={longText}
            isEnabled={isOn}
            onToggle={({ value }) => setIsOn(value)}
          />
          <SwitchInput label="Disabled" isDisabled onToggle={say} />
        </Sample>
      </Section>
      <Section title="Header bars">
        <Sample label="Texts" isWide>
          <TextButtonBar header={longText} onCancel={() => say('Cancel')} onConfirm={() => say('Done')} />
        </Sample>
        <Sample label="Icons" isWide>
          <TextButtonBar
            header="Karma"
            headerDetail="All time"
            onLeftPress={() => say('Help')}
            onRightPress={() => say('More')}
          />
        </Sample>
      </Section>
      <Section title="Search and small controls" isStaged>
        <Sample label="Searching, and done" isWide>
          <SearchInput value={query} onChangeText={setQuery} />
          <SearchLoading value={query} />
          <SearchLoading isLoading={false} numResults={3} />
        </Sample>
        <Sample label="Nothing chosen">
          <SelectorButton onPress={() => say('Choose')} />
        </Sample>
        <Sample label="Uploading">
          <View>
            <UserAvatar user={user} size={64} />
            <SpinnerOverlay borderRadius={32} style={styles.dim} />
          </View>
        </Sample>
      </Section>
    </Samples>
  );
}

/**
 * The last two hex digits are the opacity: 80 is 128 of 255, so about half of the avatar's
 * brightness shows through. The overlay's radius of 32 is half the avatar's size of 64, which
 * makes it a circle.
 */
const styles = StyleSheet.create({ dim: { backgroundColor: '#00000080' } });
