/*
 * Shows the available sports in a list that can be reordered, with a menu of the hidden ones
 * below. A new order goes to the guest's setting when nobody is logged in, and otherwise to the
 * account. Picking a hidden sport makes it the current one and leaves the screen.
 */
import { observer } from 'mobx-react';
import { View } from 'react-native';
import { Api } from '@/api/Api';
import type { SportTypes } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { AuthStore } from '@/core/accounts/AuthStore';
import { save } from '@/core/screens/send';
import { HomeStore } from '@/core/stores/HomeStore';
import { WindowStore } from '@/core/stores/WindowStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { DraggableList } from '@/ui/lists/draggable/DraggableList';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { Menu } from '@/ui/menus/Menu';
import { SectionHeader } from '@/ui/menus/SectionHeader';

/**
 * A sport without display texts is listed by its raw id.
 */
const rowOf = (id: SportTypes): FeedItem => ({
  type: 'GeneralListItem',
  id,
  label: SportTypeDisplay[id]?.label ?? id,
});

/** The order in which the app lists the sports, and the way to those that it leaves out. */
export const SportsScreen = observer(function SportsScreen({ navigation }: ScreenProps<'Sports'>) {
  const sports = HomeStore.AvailableSports;
  // Here a sport without a label is dropped, and the whole section disappears when none remain.
  const hidden = HomeStore.HiddenSports.flatMap((value) => {
    const label = SportTypeDisplay[value]?.label;
    return label ? [{ value, label }] : [];
  });

  const reorder = ({ newEntities: sportPriority }: { newEntities: SportTypes[] }) => {
    if (!AuthStore.LoggedIn) return HomeStore.SetGuestSportPriority(sportPriority);
    // The account shows the new order before the request is made. `save` receives that change
    // together with the request, which is passed as a function and so not started here.
    const shown = AuthStore.ShowInfo(() => ({ sportPriority }));
    void save(shown, () => Api.User.UpdateSportPriority({ sportPriority }));
  };

  const view = (sport: SportTypes) => {
    HomeStore.SetSport(sport);
    navigation.goBack();
  };

  // Rows and `entities` come from the same array and therefore match by position.
  return (
    <>
      <DraggableList
        items={sports.map(rowOf)}
        entities={sports}
        isConfigurable
        showHeader={false}
        onUpdateEntities={reorder}
      />
      {hidden.length > 0 && (
        <View style={WindowStore.BottomInsetPaddingWithBuffer}>
          <SectionHeader>View other sports</SectionHeader>
          <Menu options={hidden} selectedValue={HomeStore.Sport} onConfirm={view} />
        </View>
      )}
    </>
  );
});
