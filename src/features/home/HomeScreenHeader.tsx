/*
 * Draws the bar at the top of Home. The icons appear by their own conditions: predictions need
 * both the account's flag and that of the stats, while activity and messages need a signed-in
 * user. All of this is read from stores while drawing, so the bar follows a login or a new count
 * without being told.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { StatsStore } from '@/core/stores/StatsStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { Navigation } from '@/navigation/Navigation';
import { Screens } from '@/navigation/ScreenNames';
import { DotBadge } from '@/ui/badges/DotBadge';
import { NumberedBadge } from '@/ui/badges/NumberedBadge';
import { MainMenuButton } from '@/ui/buttons/MainMenuButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { Spinner } from '@/ui/feedback/Spinner';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/** The ways to the menu, predictions, activity and messages. `isLoading` while the live channel comes back. */
export const HomeScreenHeader = observer(function HomeScreenHeader({ isLoading }: { isLoading?: boolean }) {
  // Borders both badges, which sets them apart from the icons they lie on.
  const { gray0Border } = useContext(ThemeContext);
  // Feeds both the badge and the spoken label: 3 gives "Messages, 3 new" and a badge, 0 gives
  // "Messages" and none.
  const unread = ActivityStore.ActivityMessageBadgeNumber;
  // Shared by the three icons. No touch area is asked for beyond the 49 by 40 box, so neighbours
  // do not compete for a press.
  const button = { hitSlop: null, style: styles.button };
  return (
    <View style={[styles.header, WindowStore.TopInsetPadding, ThemeStore.ScreenHeaderStyle]}>
      <View style={styles.left}>
        <MainMenuButton />
      </View>
      {isLoading && <Spinner style={styles.spinner} />}
      {AuthStore.PredictionsEnabled && StatsStore.PredictionsEnabled && (
        <TouchableIcon
          {...button}
          name="crystalBall"
          size={22}
          aria-label="Predictions"
          onPress={() => Navigation.Predictions.Push()}
        />
      )}
      {AuthStore.LoggedIn && (
        <>
          <TouchableIcon
            {...button}
            name="heart"
            size={23}
            aria-label={ActivityStore.ShowActivityBadge ? 'Activity, new' : 'Activity'}
            onPress={() => Navigation.Push(Screens.Shared.Activity)}
          >
            {ActivityStore.ShowActivityBadge && <DotBadge border={gray0Border} style={styles.dot} />}
          </TouchableIcon>
          <TouchableIcon
            {...button}
            name="messages"
            size={22}
            aria-label={unread > 0 ? `Messages, ${unread} new` : 'Messages'}
            onPress={() => Navigation.Push(Screens.Root.Messages)}
          >
            {unread > 0 && <NumberedBadge count={unread} border={gray0Border} style={styles.number} />}
          </TouchableIcon>
        </>
      )}
    </View>
  );
});

/**
 * `left` takes the free width and so pushes the icons to the right. `dot` and `number` are offsets
 * that go with a 49 by 40 button, so check them when its size changes.
 */
const styles = StyleSheet.create({
  header: { ...StyleConstants.Row, paddingRight: 4, zIndex: 1 },
  left: { ...StyleConstants.Row, flex: 1, height: 40 },
  spinner: { marginRight: 8 },
  button: { width: 49, height: 40 },
  dot: { top: 6, right: 8 },
  number: { top: 0, right: 2 },
});
