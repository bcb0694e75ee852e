/*
 * Loads the profit for the selected timeframe and draws it as figures, a trendline and a row of
 * timeframes. The selection and the performance on show are separate state: the selection changes
 * at once, the performance when its answer arrives, and a failure sets the selection back. What is
 * drawn comes from shownSoFar, which cuts off the part of the history that slow mode must hold
 * back. Scrubbing on the chart goes through scrubValue to the figures.
 */
import { actionBound, compareStructural, computed, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { PortfolioConfig, PortfolioPerformance } from '@/api/records/predictions';
import { FetchEnabled, type FetchErrorHandlers, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ToastStore } from '@/core/stores/ToastStore';
import { GameStore } from '@/models/sports/GameStore';
import { Loaded } from '@/ui/feedback/Loaded';
import { Spinner } from '@/ui/feedback/Spinner';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { PredictionPortfolioTrendline } from './PredictionPortfolioTrendline';
import { ProfitFigures } from './ProfitFigures';

/**
 * Also the minimum height of the feed's placeholder, so the page doesn't jump when the summary
 * takes its place.
 */
export const SummaryHeight = 155;

interface PortfolioSummaryProps {
  portfolioConfig: PortfolioConfig;
  style?: StyleProp<ViewStyle>;
}

/** The user's profit or loss over a timeframe of their choice. */
@FetchEnabled
@observer
export class PredictionPortfolioSummary extends ScreenComponent<PortfolioSummaryProps> {
  /**
   * Read once, when the component is created; a later config does not move the selection.
   */
  @observable private accessor selectedTimeframe = this.props.portfolioConfig.defaultTimeframe ?? '1w';
  /** It stays in view while another timeframe loads. */
  @observableRef private accessor shown: (PortfolioPerformance & { timeframe: string }) | null = null;
  @observable private accessor contentWidth = 0;
  @observable private accessor scrubValue: number | null = null;

  Fetch = {
    Default: async () => {
      // Taken before the wait, so the answer is labelled with the timeframe it was asked for even
      // if the selection has changed meanwhile.
      const timeframe = this.selectedTimeframe;
      return { ...(await Api.Prediction.GetPortfolioPerformance({ timeframe })), timeframe };
    },
  };

  HandleFetch: FetchHandlers<PredictionPortfolioSummary> = {
    Default: (performance) => {
      this.shown = performance;
    },
  };

  HandleFetchError: FetchErrorHandlers<PredictionPortfolioSummary> = {
    Default: (error) => {
      // With nothing on show the failure is left to Loaded, and there is no earlier timeframe to
      // go back to.
      if (!this.shown) return;
      // After 1w has loaded and 1d fails, the pill returns to 1w, which is what the chart still
      // shows.
      this.selectedTimeframe = this.shown.timeframe;
      ToastStore.Error({ error });
    },
  };

  /** In slow mode the profit ends where the game does: the latest would tell how that goes on. */
  @computed({ equals: compareStructural }) private get shownSoFar() {
    if (!this.shown) return null;
    const { history, timeframe } = this.shown;
    const soFar = history.filter(({ t }) => !GameStore.GetMayTellAhead(undefined, new Date(t).toISOString()));
    // With nothing held back the loaded summary is used, including its percentage.
    if (soFar.length === history.length) return this.shown;
    // The profit becomes the last value that may be told, or 0 if there is none. Values of 14.3
    // from 70 seconds ago and 100 from 10 seconds ago give 14.3 under a delay of 60. The
    // percentage belongs to the full history, so it is set to 0, which hides it in ProfitFigures.
    return { history: soFar, summary: { pnl: soFar.at(-1)?.v ?? 0, pnlPercent: 0 }, timeframe };
  }

  @actionBound private _handleTimeframeChange(id: Id) {
    // Must be set before the request, because Fetch reads the timeframe from this field.
    this.selectedTimeframe = String(id);
    this.Request();
  }

  @actionBound private _handleLayout({ nativeEvent }: LayoutChangeEvent) {
    // Until the first layout the width is 0, which leaves nothing after the padding, and the
    // trendline draws nothing.
    this.contentWidth = nativeEvent.layout.width;
  }

  @actionBound private _handleScrub(value: number | null) {
    this.scrubValue = value;
  }

  /**
   * Passed as a function so that the value is read inside ProfitFigures; reading it in render
   * would redraw the chart with each move of the finger.
   */
  private readonly getScrubValue = () => this.scrubValue;

  override render() {
    const { timeframeOptions } = this.props.portfolioConfig;
    const shown = this.shownSoFar;
    return (
      <View onLayout={this._handleLayout} style={[styles.summary, this.props.style]}>
        <Loaded load={this.Load()} placeholder={<Spinner style={styles.spinner} />}>
          {() =>
            shown && (
              <>
                <ProfitFigures summary={shown.summary} getScrubValue={this.getScrubValue} />
                <PredictionPortfolioTrendline
                  history={shown.history}
                  width={this.contentWidth - 2 * StyleConstants.ScreenPadding}
                  timeframe={shown.timeframe}
                  onScrub={this._handleScrub}
                />
                <PillToggle
                  isCompact
                  options={timeframeOptions}
                  value={this.selectedTimeframe}
                  onChange={this._handleTimeframeChange}
                  style={styles.timeframes}
                />
              </>
            )
          }
        </Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  summary: {
    minHeight: SummaryHeight,
    justifyContent: 'space-between',
    gap: 4,
    paddingTop: StyleConstants.VerticalItemPadding,
    paddingHorizontal: StyleConstants.ScreenPadding,
  },
  spinner: { flex: 1 },
  timeframes: { alignSelf: 'flex-end' },
});
