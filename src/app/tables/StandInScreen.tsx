/*
 * Makes screens that hold a place in the table: each shows its title, the route's params as JSON,
 * and a button for each entry of `waysOn`. `standInScreen` ties the name to the component, and
 * `standIn` marks it so that `Built` leaves that name out.
 */
import { StyleSheet } from 'react-native';
import { notBuiltYet } from '@/core/standIns';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { Screens } from '@/navigation/ScreenNames';
import { ScrollView } from '@/platform/ScrollView';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { standIn } from './StandIn';

/**
 * The key is both the button's text and its React key. The targets sit in functions, so
 * `Navigation` and `ModalStore` are used at a press and not while this module loads.
 */
const waysOn: Record<string, () => unknown> = {
  'Open the settings': () => Navigation.Push(Screens.Root.Settings),
  'Ask for confirmation': () =>
    ModalStore.Modals.Confirmation({ header: 'Try a modal', text: 'Does this answer its opener?' }),
};

interface StandInScreenProps {
  title: string;
  /**
   * Absent for a route without params, which then shows as `{}`. The value has to suit
   * `JSON.stringify`, which throws on a cycle.
   */
  params?: object;
}

/** Says what will stand here and what it was given, and offers ways on, so that the way through the app exists. */
function StandInScreen({ title, params = {} }: StandInScreenProps) {
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <KivoText type="heading4" bold numberOfLines={null}>
        {title}
      </KivoText>
      <KivoText type="label" color="secondary" numberOfLines={null}>
        {JSON.stringify(params, null, 2)}
      </KivoText>
      {Object.entries(waysOn).map(([text, onPress]) => (
        <TextButton key={text} text={text} onPress={onPress} style={styles.wayOn} />
      ))}
    </ScrollView>
  );
}

export function standInScreen(name: string) {
  return standIn(({ route }: { route: { params?: object } }) => (
    <StandInScreen title={notBuiltYet(name)} params={route.params} />
  ));
}

const styles = StyleSheet.create({
  content: { padding: StyleConstants.ScreenPadding, gap: StyleConstants.VerticalItemPadding },
  wayOn: { alignSelf: 'flex-start' },
});
