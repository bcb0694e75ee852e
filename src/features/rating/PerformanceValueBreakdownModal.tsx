/*
 * Loads the breakdown of a rating for a team or a player and shows it in a sheet, summary row
 * first and plays below. The props choose the request, the handler stores its answer in one
 * observable field, and render reads that field inside the loading wrapper. Both parts are
 * therefore drawn from the same answer.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { ValueBreakdown } from '@/api/records/boxScores';
import type { Id } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { StatsStore } from '@/core/stores/StatsStore';
import { Loaded } from '@/ui/feedback/Loaded';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { RatedPlays } from './RatedPlays';
import { RatingRow } from './RatingRow';

interface PerformanceValueBreakdownModalProps extends ModalProps {
  playerBoxScoreId?: Id;
  /** Wins over a player's. */
  teamBoxScoreId?: Id;
  sport: SportTypes;
}

/** How a player's or a team's rating in one game came about, period by period and play by play. */
@FetchEnabled
@observer
export class PerformanceValueBreakdownModal extends ScreenComponent<PerformanceValueBreakdownModalProps> {
  /**
   * Tracked by reference, so a new answer has to replace the whole object; changing a property
   * inside it would not redraw the sheet. The empty object lets render destructure it before
   * anything has arrived.
   */
  @observableRef private accessor breakdown: ValueBreakdown = {};

  Fetch = {
    Default: () => {
      const { playerBoxScoreId = '', teamBoxScoreId, sport } = this.props;
      // The unit choice belongs to the sport and is read at the time of each request, then sent
      // along with the id.
      const isMetric = StatsStore.GetIsMetricForSport(sport);
      // A team id decides the request even when a player id is given as well.
      return teamBoxScoreId
        ? Api.Team.GetPerformanceValueBreakdown({ teamBoxScoreId, isMetric })
        : Api.Player.GetPerformanceValueBreakdown({ playerBoxScoreId, isMetric });
    },
  };

  /**
   * Keyed like Fetch: the answer of the Default request goes to the Default handler.
   */
  HandleFetch: FetchHandlers<PerformanceValueBreakdownModal> = {
    Default: (breakdown) => {
      this.breakdown = breakdown;
    },
  };

  override render() {
    const { sport, onClose } = this.props;
    // All three may be undefined. Missing lists become empty ones below, and the sport named in
    // the loaded info takes precedence over the one from the props.
    const { info, items, periodInfos } = this.breakdown;
    return (
      <View style={styles.sheet}>
        <TextButtonBar header="Performance rating" confirmText="Done" onConfirm={() => onClose()} />
        <Loaded load={this.Load()}>
          {() => (
            <>
              <RatingRow info={info} />
              <RatedPlays plays={items ?? []} periodInfos={periodInfos ?? []} sport={info?.sport ?? sport} />
            </>
          )}
        </Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({ sheet: { flex: 1 } });
