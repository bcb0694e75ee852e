/*
 * Loads the player statistics of one contest and shows them in a modal, section by section.
 * `Fetch` names the request and `HandleFetch` stores its answer under the same key, `Default`.
 * Both stored values are observable, so the title and the sections follow when the answer comes
 * in.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { DraftStatSection, DraftStatsDisplay } from '@/api/records/contests';
import type { SportTypes } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { WindowStore } from '@/core/stores/WindowStore';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { PlayerRatingContestPlayerStatsSection } from './PlayerRatingContestPlayerStatsSection';

interface PlayerRatingContestStatsModalProps extends ModalProps {
  contestId: Id;
  /**
   * Used for the detail in the header; the request goes by the contest's id alone.
   */
  sport: SportTypes;
  /** Whose lineup led here. */
  userId?: Id | null;
}

/** How the players of a contest have done, and how often they were drafted. */
@FetchEnabled
@observer
export class PlayerRatingContestStatsModal extends ScreenComponent<PlayerRatingContestStatsModalProps> {
  /**
   * Both fields are replaced whole. `observableRef` watches the assignment and not the contents,
   * so changing the array in place would not redraw anything.
   */
  @observableRef private accessor draftStats: readonly DraftStatSection[] = [];
  @observableRef private accessor displayInfo: DraftStatsDisplay = {};

  Fetch = { Default: () => Api.Game.GetPlayerRatingContestStats({ contestId: this.props.contestId }) };

  HandleFetch: FetchHandlers<PlayerRatingContestStatsModal> = {
    Default: ({ draftStats, displayInfo }) => {
      // A missing list or display becomes an empty one, which lets the rendering read `length` and
      // the texts without checks.
      this.draftStats = draftStats ?? [];
      this.displayInfo = displayInfo ?? {};
    },
  };

  /**
   * An arrow property keeps `this` when `Loaded` calls it, and stays the same function from one
   * render to the next.
   */
  private readonly renderSections = () => {
    const { emptyStateText, details } = this.displayInfo;
    // `||` also replaces an empty text from the server. With no sections this returns early, so
    // `details` is left out as well.
    if (this.draftStats.length === 0)
      return <EmptyState displayPhrase={emptyStateText || 'Stats will show here once games begin'} />;
    return (
      <>
        {this.draftStats.map((section) => (
          <PlayerRatingContestPlayerStatsSection key={section.label} draftStats={section} />
        ))}
        {details ? (
          <KivoText color="secondary" centered numberOfLines={null} style={styles.details}>
            {details}
          </KivoText>
        ) : null}
      </>
    );
  };

  /**
   * The bar stands outside `Loaded`, so the modal can be closed while the statistics are still
   * loading or have failed. Until a title arrives, the default one is shown.
   */
  override render() {
    const { sport, onClose } = this.props;
    return (
      <>
        <TextButtonBar
          header={this.displayInfo.title || 'Daily Draft Stats'}
          headerDetail={SportTypeDisplay[sport]?.label}
          confirmText="Cancel"
          onConfirm={onClose}
        />
        <ScreenScrollView contentContainerStyle={WindowStore.BottomInsetPaddingWithBuffer}>
          <Loaded load={this.Load()}>{this.renderSections}</Loaded>
        </ScreenScrollView>
      </>
    );
  }
}

const styles = StyleSheet.create({ details: { padding: StyleConstants.ScreenPadding } });
