/*
 * Edits how statistics are displayed, partly for the app as a whole and partly for one sport at a
 * time. Choices are read from StatsStore and handed straight back to it, so there is no separate
 * save step. The screen itself keeps just the fetched scoring options and the sport being edited,
 * and the switcher decides for which sport the lower sections are built.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { FantasyScoringSetting } from '@/api/records/users';
import type { SportTypes } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HomeStore } from '@/core/stores/HomeStore';
import { StatsStore } from '@/core/stores/StatsStore';
import { Spinner } from '@/ui/feedback/Spinner';
import { SportSwitcher } from '@/ui/inputs/SportSwitcher';
import { SwitchInput } from '@/ui/inputs/SwitchInput';
import { Menu } from '@/ui/menus/Menu';
import { SectionHeader } from '@/ui/menus/SectionHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { SettingsPage } from './SettingsPage';

/**
 * The `value` is what goes to the store; the other two texts are for the menu. `as const` keeps
 * the values as literal types, not plain strings.
 */
const spreads = [
  { label: 'Default', value: 'default', description: 'LAL by 5.5' },
  { label: 'Standard', value: 'standard', description: 'LAL -5.5' },
] as const;

/**
 * Offered for each sport separately, while the spread is one setting for all.
 */
const units = [
  { label: 'Imperial', value: 'imperial', description: 'Feet and inches' },
  { label: 'Metric', value: 'metric', description: 'Meters and centimeters' },
] as const;

/** How this device shows numbers. Only the choice of fantasy scoring needs the server. */
@FetchEnabled
@observer
export class StatsSettingsScreen extends ScreenComponent {
  /**
   * Stays empty if the request fails, and then no sport gets a fantasy scoring section.
   */
  @observableRef accessor fantasyScoringSettings: readonly FantasyScoringSetting[] = [];
  /**
   * Begins with the first available sport. If there is none it is undefined, and `render` leaves
   * out the sections for a sport.
   */
  @observable accessor selectedSport: SportTypes | undefined = HomeStore.AvailableSports[0];

  Fetch = { Default: () => Api.User.GetFantasyScoringSettings() };

  HandleFetch: FetchHandlers<StatsSettingsScreen> = {
    Default: (settings) => {
      this.fantasyScoringSettings = settings ?? [];
    },
  };

  /**
   * Bound because the switcher is handed the method itself, which would otherwise lose its `this`.
   */
  @actionBound private selectSport(sport: SportTypes) {
    this.selectedSport = sport;
  }

  /** Keyed, since a menu reads its mark only once. */
  private renderSport(sport: SportTypes) {
    const label = SportTypeDisplay[sport]?.label ?? sport;
    // A sport that the server sent no scoring for yields undefined, and its third menu is left
    // out.
    const scoring = this.fantasyScoringSettings.find((each) => each.sport === sport);
    // A changed key makes React discard the menus and mount new ones. Without it, switching sports
    // would leave the previous sport's marks in place.
    return (
      <Fragment key={sport}>
        <SectionHeader>{label} play stat display</SectionHeader>
        <Menu
          options={[
            { label: 'Default', value: 'default' },
            { label: 'Fantasy', value: 'fps', description: `Fantasy points will be shown on ${label} plays` },
          ]}
          selectedValue={StatsStore.GetTypeForSport(sport)}
          onConfirm={(type) => StatsStore.SetTypeForSport(sport, type)}
        />
        <SectionHeader>{label} units</SectionHeader>
        <Menu
          options={units}
          selectedValue={StatsStore.GetUnitsForSport(sport)}
          onConfirm={(value) => StatsStore.SetUnitsForSport(sport, value)}
        />
        {scoring && (
          <>
            <SectionHeader>{scoring.label}</SectionHeader>
            <Menu
              options={scoring.options}
              selectedValue={StatsStore.GetFantasyScoringForSport(sport)}
              onConfirm={(value) => StatsStore.SetFantasyScoringForSport(sport, value)}
            />
          </>
        )}
      </Fragment>
    );
  }

  override render() {
    // Waits until the first request has ended either way. After a failure the page still appears,
    // because the other settings do not depend on the answer.
    if (!this.HasFetched.Default && !this.FetchFailed.Default) return <Spinner useDefaultSpacing />;
    // Shared by both switches. `as const` keeps `labelType` a literal, where a plain object would
    // widen it to string.
    const look = { labelType: 'comment', labelBold: true, style: styles.spaced } as const;
    // `isBusy` is not passed, so the frame shows no overlay here.
    return (
      <SettingsPage>
        <SectionHeader>Spread display</SectionHeader>
        <Menu
          options={spreads}
          selectedValue={StatsStore.Spread}
          onConfirm={(value) => StatsStore.SetSpread(value)}
        />
        <SwitchInput
          {...look}
          label="Predictions"
          description="Show predictions on games"
          isEnabled={StatsStore.PredictionsEnabled}
          onToggle={StatsStore.TogglePredictions}
        />
        <SwitchInput
          {...look}
          label="Trending"
          description="Show the trending bar on the home screen"
          isEnabled={StatsStore.TrendingEnabled}
          onToggle={StatsStore.ToggleTrending}
        />
        <SportSwitcher selectedSport={this.selectedSport} onChange={this.selectSport} style={styles.spaced} />
        {this.selectedSport && this.renderSport(this.selectedSport)}
      </SettingsPage>
    );
  }
}

const styles = StyleSheet.create({ spaced: { marginTop: StyleConstants.ScreenPadding } });
