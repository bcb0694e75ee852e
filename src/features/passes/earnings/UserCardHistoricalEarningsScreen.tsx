/*
 * Loads the days that can be looked back on and shows a toggle for them above the view of the
 * selected day. That view fetches its own content and calls back when its day has closed, upon
 * which the list of days is requested again. Without a day, a message fills the screen, with a
 * help link if the server sent one.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { EarningsDay, HelpLink } from '@/api/records/cards';
import type { Day } from '@/api/records/common';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ProductStore } from '@/core/stores/ProductStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { TextButton } from '@/ui/buttons/TextButton';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { UserCardHistoricalEarningsDay } from './UserCardHistoricalEarningsDay';

/** "On This Day": the past days whose earnings the server offers. */
@FetchEnabled
@observer
export class UserCardHistoricalEarningsScreen extends ScreenComponent<
  ScreenProps<'UserCardHistoricalEarnings'>
> {
  @observableRef private accessor days: readonly EarningsDay[] = [];
  /**
   * Undefined before the first answer and after an answer without days; renderDays then shows the
   * empty state.
   */
  @observable private accessor selectedDay: Day | undefined;
  @observable private accessor emptyMessage: string | undefined;
  @observableRef private accessor helpLink: HelpLink | undefined;

  Fetch = { Default: () => Api.Collecting.GetHistoricalEarningsInfo() };

  HandleFetch: FetchHandlers<UserCardHistoricalEarningsScreen> = {
    Default: ({ days, emptyMessage, helpLink }) => {
      this.days = days ?? [];
      // Each load returns to the first day, whatever the user had selected, because the new list
      // need not contain that one.
      this.selectedDay = this.days[0]?.value;
      this.emptyMessage = emptyMessage;
      this.helpLink = helpLink;
    },
  };

  @actionBound private selectDay(day: Day) {
    this.selectedDay = day;
  }

  /**
   * An arrow function, so that it keeps its this when handed to the day view as onClosed.
   */
  private readonly reload = () => this.Request();

  private readonly renderDays = () => {
    const { selectedDay, helpLink } = this;
    if (!selectedDay) {
      const phrase = this.emptyMessage || 'No earnings available. Check back tomorrow!';
      return (
        <EmptyState displayIcon="cards" displayPhrase={phrase}>
          {helpLink && (
            <TextButton text={helpLink.text} onPress={() => ProductStore.GoToHelpUrl(helpLink.key)} />
          )}
        </EmptyState>
      );
    }
    // The day is also the key of the view below, so another day gets a new instance. Without the
    // key, the old one would carry its loaded rows, chosen sport and claim under way over to the
    // next day.
    return (
      <>
        <PillToggle
          tabs={this.days}
          value={selectedDay}
          onChange={this.selectDay}
          style={ThemeStore.LightBottomBorderStyle}
        />
        <UserCardHistoricalEarningsDay key={selectedDay} day={selectedDay} onClosed={this.reload} />
      </>
    );
  };

  override render() {
    return <Loaded load={this.Load()}>{this.renderDays}</Loaded>;
  }
}
