import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { SportTypeDisplay } from '@/constants/SportDisplay';
import type { SocketProps } from '@/core/screens/SocketEnabled';
import { HomeStore } from '@/core/stores/HomeStore';
import { TimeStore } from '@/core/stores/TimeStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { ScrollView } from '@/platform/ScrollView';
import { TextButton } from '@/ui/buttons/TextButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { TodaysGames } from './TodaysGames';

const Clock = observer(() => (
  <KivoText type="label" color="secondary">
    {TimeStore.NowSeconds.format('h:mm:ss A')}
  </KivoText>
));

/** The sports on offer and today's games, until the home tab is built. */
export const HomeScreen = observer(function HomeScreen({ navigation }: SocketProps) {
  const { Sport, homeKey, AvailableSports } = HomeStore;
  return (
    <View style={[styles.screen, WindowStore.TopInsetPaddingWithBuffer]}>
      <View style={[StyleConstants.Row, styles.header]}>
        <TouchableIcon name="bars" aria-label="Menu" onPress={() => HomeStore.ToggleMainMenu()} />
        <KivoText type="heading3" bold role="heading" style={styles.title}>
          Today
        </KivoText>
        <Clock />
      </View>
      <View>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.sports}>
          {AvailableSports.map((sport) => (
            <TextButton
              key={sport}
              text={SportTypeDisplay[sport]?.label ?? sport}
              color={sport === Sport ? 'primary' : 'secondary'}
              onPress={() => HomeStore.SetSport(sport)}
            />
          ))}
        </ScrollView>
      </View>
      <TodaysGames key={`${Sport}_${homeKey}`} sport={Sport} navigation={navigation} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { paddingHorizontal: StyleConstants.ScreenPadding, gap: 12 },
  title: { flex: 1 },
  sports: { paddingHorizontal: StyleConstants.ScreenPadding, paddingVertical: 8, gap: 20 },
});
