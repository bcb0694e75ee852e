/*
 * Puts together the home tab: header, notices, sports list, cohort toggle, content and trending
 * banner. HomeStore supplies the sport and cohort, and until it is initialized the header, lists
 * and content are left out. The content reports squads, socket state and new updates upward
 * through callbacks; this screen keeps them and passes the squads back down.
 */
import { observer } from 'mobx-react';
import { useCallback, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BySport } from '@/api/records/common';
import type { SquadRecord } from '@/api/records/stats';
import { AppConfig } from '@/core/AppConfig';
import { HomeStore } from '@/core/stores/HomeStore';
import { StatsStore } from '@/core/stores/StatsStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { Settling } from '@/ui/feedback/Settling';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import type { SquadsChange } from './day/HomeSquadsDisplay';
import { HomeMessages } from './HomeMessages';
import { HomeScreenContent } from './HomeScreenContent';
import { HomeScreenHeader } from './HomeScreenHeader';
import { HomeSportsList } from './HomeSportsList';
import { HomeStart } from './HomeStart';
import { HomeUpdates } from './HomeUpdates';
import { TrendingBanner } from './trending/TrendingBanner';

interface HomeScreenProps extends ScreenProps<'Home'> {
  style?: StyleProp<ViewStyle>;
}

/** The home tab. It holds what outlives the content, which is made anew for each sport and cohort. */
export const HomeScreen = observer(function HomeScreen({ navigation, style }: HomeScreenProps) {
  // A change of homeKey also remounts the content, as it is part of the key together with sport
  // and cohort.
  const { Initialized, Sport: sport, Cohort: cohort, CohortOptions, homeKey } = HomeStore;
  // One instance per mount. Its Receive and Skip are handed on as bare functions, so they must
  // stay bound to it.
  const [updates] = useState(() => new HomeUpdates());
  const [isSocketInitializing, setIsSocketInitializing] = useState(false);
  const [squadsBySport, setSquadsBySport] = useState<BySport<readonly SquadRecord[]>>({});
  // The sport comes from the change itself and hides the outer one, so squads that arrive after a
  // switch still land under their own sport. Merging into the known value keeps the other sports'
  // squads and lets the callback stay the same between renders.
  const handleSquadsChange = useCallback(
    ({ sport, squads }: SquadsChange) => setSquadsBySport((known) => ({ ...known, [sport]: squads })),
    [],
  );

  const hasNotices = !HomeStore.IsMobileWeb;
  // A string that differs when the message or the first update does: 'Late' and id 7 give
  // 'Late,7', and neither gives ','. It is empty where notices are not drawn.
  const notices = hasNotices ? [HomeStore.DataMessage, updates.updates[0]?.id].join() : '';

  return (
    <View testID="home" style={[styles.screen, style]}>
      {Initialized && !AppConfig.IsWeb && <HomeScreenHeader isLoading={isSocketInitializing} />}
      <View>
        {hasNotices && <HomeMessages updates={updates.updates} onSkip={updates.Skip} />}
        {Initialized && <HomeSportsList />}
        {Initialized && CohortOptions && (
          <View style={[styles.cohorts, ThemeStore.ItemBorderedStyle]}>
            <PillToggle
              value={cohort}
              options={CohortOptions}
              onChange={(chosen) => HomeStore.SetCohort({ sport, cohort: Number(chosen) })}
            />
          </View>
        )}
        <Settling after={notices} />
      </View>
      {Initialized && (
        <HomeScreenContent
          key={[homeKey, sport, cohort].join('_')}
          sport={sport}
          cohort={cohort}
          navigation={navigation}
          isOffStage={HomeStart.IsAwaited}
          squadsBySport={squadsBySport}
          onSquadsChange={handleSquadsChange}
          onSocketStateChange={setIsSocketInitializing}
          onNewUpdates={updates.Receive}
          notices={notices}
        />
      )}
      {!AppConfig.IsWeb && StatsStore.Initialized && StatsStore.TrendingEnabled && (
        <ErrorBoundary>
          <TrendingBanner navigation={navigation} style={styles.trending} />
        </ErrorBoundary>
      )}
    </View>
  );
});

/**
 * The banner lies over the bottom of the content and takes no room in the layout; elevation raises
 * it on Android.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  cohorts: { paddingVertical: 6 },
  trending: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 10, elevation: 10 },
});
