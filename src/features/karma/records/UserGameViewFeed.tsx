/*
 * Loads one person's view counts per team and lays them out five across, each as a team picture
 * over a number. The fetch takes user and sport from the props, its handler stores the list, and
 * the function under the loading wrapper draws from that list. Pressing a team opens its page.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { TeamViewsRecord } from '@/api/records/achievements';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { Navigation } from '@/navigation/Navigation';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Loaded } from '@/ui/feedback/Loaded';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { RecordGrid } from './RecordGrid';
import type { UserSportProps } from './UserSportProps';

/**
 * Called by the grid with a record and the width of its cell. The picture is 28 narrower than the
 * cell, so a cell 70 wide gives a picture of 42. A missing count shows as 0.
 */
function renderTeam({ team, teamId, sport, numViews }: TeamViewsRecord, cellWidth: number) {
  return (
    <KivoTouchable onPress={() => Navigation.Team.Push({ teamId, sport })} style={styles.team}>
      <TeamImage team={team} size={cellWidth - 28} />
      <KivoText type="heading3" bold>
        {numViews ?? 0}
      </KivoText>
    </KivoTouchable>
  );
}

/** How many games of each team a person has watched. */
@FetchEnabled
@observer
export class UserGameViewFeed extends ScreenComponent<UserSportProps> {
  /**
   * Tracked by reference: a redraw needs a new array, as the handler assigns, and not a change
   * inside the old one.
   */
  @observableRef private accessor gameViews: TeamViewsRecord[] = [];

  /**
   * A function, so the props are read when the request is made and not when the field is set up.
   */
  Fetch = { Default: () => Api.User.GetGameViews({ userId: this.props.user.id, sport: this.props.sport }) };

  HandleFetch: FetchHandlers<UserGameViewFeed> = {
    Default: ({ gameViews }) => {
      this.gameViews = gameViews;
    },
  };

  /**
   * The grid's key joins team and sport, which keeps equal team ids of two sports apart when the
   * sport is null.
   */
  override render() {
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <Loaded load={this.Load()}>
          {() => (
            <RecordGrid
              items={this.gameViews}
              columns={5}
              keyOf={({ teamId, sport }) => `${teamId}_${sport}`}
            >
              {renderTeam}
            </RecordGrid>
          )}
        </Loaded>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  content: { paddingTop: 8, paddingBottom: 72 },
  team: { alignSelf: 'stretch', alignItems: 'center', gap: 4 },
});
