/*
 * Fetches a user's first ten brawl trophies and their total, and shows them under a "Lineups"
 * header. `Fetch.Default` asks, `HandleFetch.Default` stores the answer in the observed fields,
 * and `render` follows those. The viewer it opens can change the trophies, so `openViewer`
 * requests them again.
 */
import { observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { BrawlTrophyRecord } from '@/api/records/achievements';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import type { SectionProps } from '@/features/profile/sections/SectionProps';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { UserBrawlTrophyRow } from '@/shared/trophies/UserBrawlTrophyRow';
import { AnimationTools } from '@/ui/AnimationTools';
import { TrophySection } from './TrophySection';

/** The one kind of trophy that does not come with the user's record. */
@FetchEnabled
@observer
export class UserBrawlsSection extends ScreenComponent<SectionProps> {
  /**
   * Replaced whole by each answer, never changed in place.
   */
  @observableRef private accessor trophies: BrawlTrophyRecord[] = [];
  /**
   * The server's total, which can exceed the ten trophies held here.
   */
  @observable private accessor count = 0;

  Fetch = { Default: () => Api.User.GetBrawlTrophies({ userId: this.props.user.id, limit: 10 }) };

  HandleFetch: FetchHandlers<UserBrawlsSection> = {
    Default: ({ trophies, count }) => {
      // Comes before the fields change, so that the layout they cause is the one animated. An
      // empty answer has no row to bring in.
      if (trophies.length > 0) AnimationTools.LayoutDefault();
      this.trophies = trophies;
      this.count = count;
    },
  };

  /**
   * Reloads on each save reported by the viewer, and once more when its promise resolves.
   */
  private readonly openViewer = async () => {
    const { user, isConfigurable } = this.props;
    const reload = () => void this.Request();
    await ModalStore.Modals.BrawlTrophyViewer({ userId: user.id, user, isConfigurable, onSaved: reload });
    reload();
  };

  override render() {
    // Covers both the time before the first answer and a user without trophies.
    if (this.trophies.length === 0) return null;
    return (
      <TrophySection
        title="Lineups"
        count={this.count}
        isConfigurable={this.props.isConfigurable}
        onViewMore={this.openViewer}
      >
        <UserBrawlTrophyRow trophies={this.trophies} />
      </TrophySection>
    );
  }
}
