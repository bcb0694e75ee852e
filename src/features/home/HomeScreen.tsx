import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SocketProps } from '@/core/screens/SocketEnabled';
import { HomeStore } from '@/core/stores/HomeStore';
import { TimeStore } from '@/core/stores/TimeStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { MainMenuButton } from '@/ui/buttons/MainMenuButton';
import { CoveredContext } from '@/ui/CoveredContext';
import { SportSwitcher } from '@/ui/inputs/SportSwitcher';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { TodaysGames } from './TodaysGames';

const Clock = observer(() => (
  <KivoText type="label" color="secondary">
    {useContext(CoveredContext) ? null : TimeStore.NowSeconds.format('h:mm:ss A')}
  </KivoText>
));

/** The sports on offer and today's games, until the home tab is built. */
export const HomeScreen = observer(function HomeScreen({ navigation }: SocketProps) {
  const { Sport, homeKey } = HomeStore;
  return (
    <View style={[styles.screen, WindowStore.TopInsetPaddingWithBuffer]}>
      <View style={[StyleConstants.Row, styles.header]}>
        <MainMenuButton />
        <KivoText type="heading3" bold role="heading" style={styles.title}>
          Today
        </KivoText>
        <Clock />
      </View>
      <SportSwitcher selectedSport={Sport} onChange={HomeStore.SetSport} />
      <TodaysGames key={`${Sport}_${homeKey}`} sport={Sport} navigation={navigation} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { paddingRight: StyleConstants.ScreenPadding },
  title: { flex: 1 },
});
