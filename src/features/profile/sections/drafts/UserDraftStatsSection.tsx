/*
 * Shows a member's draft statistics for one combination of sport and season, picked with a
 * selector in the header. The fetch stores all records and selects the first; rendering looks up
 * the selected one by its key and turns its stats into grid tiles. Tiles beyond the initial rows
 * stay hidden until "View more" is pressed. Pressing a tile opens the lineups behind that stat.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { DraftStatsRecord } from '@/api/records/achievements';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import type { SectionProps } from '@/features/profile/sections/SectionProps';
import { UserStatGrid } from '@/features/profile/sections/stats/UserStatGrid';
import { UserSectionHeader } from '@/features/profile/sections/UserSectionHeader';
import { Navigation } from '@/navigation/Navigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { Selector } from '@/ui/inputs/Selector';

/**
 * Serves both as the selector's value and to find the record again, so sport and season together
 * must be unique among the records.
 */
const keyOf = ({ sport, season }: DraftStatsRecord) => `${sport}${season}`;

/** A member's record in the daily drafts, one season of one sport at a time. */
@FetchEnabled
@observer
export class UserDraftStatsSection extends ScreenComponent<SectionProps> {
  @observableRef private accessor stats: DraftStatsRecord[] = [];
  @observable private accessor maxInitRows = 0;
  @observable private accessor selectedSportSeason: string | null = null;
  @observable private accessor viewMore = false;

  Fetch = { Default: () => Api.User.GetSportBrawlUserStats({ userId: this.props.user.id }) };

  /**
   * Every answer moves the selection back to the first record, or to null when there is none.
   * Without a row limit from the server, Infinity lets the cut below keep everything.
   */
  HandleFetch: FetchHandlers<UserDraftStatsSection> = {
    Default: ({ stats, maxInitRows }) => {
      this.stats = stats;
      this.selectedSportSeason = stats.length > 0 ? keyOf(stats[0]) : null;
      this.maxInitRows = maxInitRows ?? Infinity;
    },
  };

  @actionBound private select({ value }: { value: string }) {
    this.selectedSportSeason = value;
  }

  /**
   * Stays in force when another season is selected.
   */
  @actionBound private showAll() {
    this.viewMore = true;
  }

  override render() {
    const record = this.stats.find((each) => keyOf(each) === this.selectedSportSeason);
    // Covers the time before the first answer as well as a member without any records.
    if (!record) return null;
    const userId = this.props.user.id;
    const { sport, season } = record;
    // The stat's type is taken out of the tile's own props and kept for navigation. A stat without
    // one has no lineups to open, so its tile is disabled.
    const all = (record.displayStats ?? []).map(({ draftStatType, ...stat }) => ({
      ...stat,
      isDisabled: !draftStatType,
      onPress: () =>
        Navigation.UserDraftLineups.Push({ userId, sport, season, draftStatType, label: stat.label }),
    }));
    // A row counts as three stats, so a limit of 2 shows the first 6. With 8 stats "View more"
    // then appears, and it goes once all 8 are shown.
    const shown = this.viewMore ? all : all.slice(0, 3 * this.maxInitRows);
    return (
      <View>
        <UserSectionHeader header="Drafts">
          <Selector
            type="default"
            options={this.stats.map((each) => ({ value: keyOf(each), label: each.label }))}
            selectedValue={this.selectedSportSeason}
            onChange={this.select}
            style={styles.selector}
          />
        </UserSectionHeader>
        <UserStatGrid stats={shown} />
        {shown.length < all.length && (
          <TextButton text="View more" onPress={this.showAll} style={styles.more} />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  selector: { height: 24, paddingHorizontal: 0, borderBottomWidth: 0 },
  more: { alignSelf: 'center', marginTop: 8 },
});
