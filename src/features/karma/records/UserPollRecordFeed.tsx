/*
 * Shows a person's poll results in one of two views, by team or by season. A single request brings
 * the data for both, and the handler stores the whole answer. The selected tab then decides which
 * part of it is drawn, so switching tabs needs no second request. The sport comes in through the
 * props and is part of the request.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { WinLossRecord } from '@/api/records/achievements';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SheetTabs } from '@/features/karma/SheetTabs';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { Loaded } from '@/ui/feedback/Loaded';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { RecordGrid } from './RecordGrid';
import type { UserSportProps } from './UserSportProps';

/**
 * Render compares against "winner" by value; the other tab falls through to the seasons, so a
 * third entry would need its own branch there.
 */
const Types = [
  { value: 'winner', label: 'Spread/Moneyline' },
  { value: 'all', label: 'All wins' },
];

/**
 * A missing side counts as 0: 7 wins and no losses field gives "7-0".
 */
const recordText = ({ wins, losses }: WinLossRecord) => `${wins ?? 0}-${losses ?? 0}`;

/** A person's picks by team, or their wins by season. */
@FetchEnabled
@observer
export class UserPollRecordFeed extends ScreenComponent<UserSportProps> {
  @observable private accessor type = 'winner';
  /**
   * Starts as an empty object, so the render methods can take fields from it before there is an
   * answer. Each field may therefore be undefined. The answer replaces it whole, which is what the
   * reference tracking notices.
   */
  @observableRef private accessor records: Partial<Awaited<ReturnType<typeof Api.User.GetPollRecords>>> = {};

  Fetch = { Default: () => Api.User.GetPollRecords({ userId: this.props.user.id, sport: this.props.sport }) };

  HandleFetch: FetchHandlers<UserPollRecordFeed> = {
    Default: (records) => {
      this.records = records;
    },
  };

  /**
   * Bound, because render hands it to the tabs as a bare function and it would otherwise lose its
   * instance.
   */
  @actionBound private setType(type: string) {
    this.type = type;
  }

  /**
   * The overall line is left out when the answer has none, and the grid follows either way.
   * Pictures are 40 narrower than their cell, which leaves 50 of a cell 90 wide.
   */
  private renderTeams() {
    const { overallRecord, pollRecords } = this.records;
    return (
      <>
        {overallRecord && (
          <KivoText type="heading4" bold centered numberOfLines={null} style={styles.overall}>
            {`Overall\n${recordText(overallRecord)}`}
          </KivoText>
        )}
        <RecordGrid items={pollRecords} columns={4} keyOf={({ teamId, sport }) => `${teamId}_${sport}`}>
          {(record, cellWidth) => (
            <>
              <TeamImage team={record.team} size={cellWidth - 40} />
              <KivoText type="heading4" bold style={styles.figure}>
                {recordText(record)}
              </KivoText>
            </>
          )}
        </RecordGrid>
      </>
    );
  }

  /**
   * The key needs all three parts, since one season can occur for several sports and season types.
   * Unlike the team view, the figures arrive as finished text and are drawn as they are. The
   * detail line takes no room when it is empty.
   */
  private renderSeasons() {
    return (
      <RecordGrid
        items={this.records.allPollWinRecords}
        columns={4}
        keyOf={({ season, sport, seasonType }) => `${season}_${sport}_${seasonType}`}
      >
        {({ label, detail, winsDisplay }) => (
          <>
            <KivoText type="heading4" bold centered numberOfLines={null}>
              {label}
            </KivoText>
            {detail ? (
              <KivoText type="label" color="secondary" bold centered numberOfLines={null}>
                {detail}
              </KivoText>
            ) : null}
            <KivoText type="heading4" bold style={styles.figure}>
              {winsDisplay}
            </KivoText>
          </>
        )}
      </RecordGrid>
    );
  }

  /**
   * The tabs stand outside the scroll view and the loading wrapper, so they stay in place while
   * the content loads or scrolls.
   */
  override render() {
    return (
      <>
        <SheetTabs<string> tabs={Types} value={this.type} onChange={this.setType} />
        <ScrollView contentContainerStyle={styles.content}>
          <Loaded load={this.Load()}>
            {() => (this.type === 'winner' ? this.renderTeams() : this.renderSeasons())}
          </Loaded>
        </ScrollView>
      </>
    );
  }
}

const styles = StyleSheet.create({
  content: { paddingTop: 8, paddingBottom: 72 },
  overall: { marginBottom: 8 },
  figure: { marginTop: 4 },
});
