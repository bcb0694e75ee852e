/*
 * Shows passes in ranked order, page by page, under a header, two selectors and the user's own
 * rank. The chosen sort and rarity go out with each request and are also the list's filter, so a
 * new choice brings a new list. Answers pass through itemsOf, which takes out the rank and keeps
 * the rest for the header. An answer without a rank leaves the shown one standing, while a change
 * of rarity clears it.
 */
import { pick } from 'es-toolkit';
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id, Season } from '@/api/records/common';
import type { PassLeaderboard, TemplateInjection, UserPassRecord } from '@/api/records/passes';
import { FeedItemTypes } from '@/constants/FeedItemTypes';
import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { choicesOf } from '@/shared/cards/viewer/filterMenu';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Selector } from '@/ui/inputs/Selector';
import { Feed } from '@/ui/lists/feed/Feed';
import { PagedListView } from '@/ui/lists/PagedListView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { InjectedTemplate } from './InjectedTemplate';

interface UserPassLeaderboardModalProps extends ModalProps {
  sport: SportTypes;
  season?: Season | null;
  entityType: ActivityEntities;
  /** Without it, the passes of all players or of all teams. */
  entityId?: Id | null;
}

/**
 * The rows belong to the paged list and the rank has fields of its own, because a later answer may
 * replace info without bringing a rank.
 */
type Info = Omit<PassLeaderboard, 'feedItems' | 'rankDisplay'>;

/**
 * Kept outside the component so that it is the same object on each render; a new one each time
 * would defeat the memo of InjectedTemplate.
 */
const RankTextProps = { color: 'secondary' } as const;

const toRow = (userPass: UserPassRecord) => ({
  type: FeedItemTypes.UserPassCardListItem,
  id: userPass.id,
  userPass,
});

/** Everybody's passes in order, and where the user's own stands. */
@observer
export class UserPassLeaderboardModal extends Component<UserPassLeaderboardModalProps> {
  @observableRef private accessor info: Info | undefined;
  /**
   * Empty means that no rank line is drawn.
   */
  @observable private accessor rankDisplayTemplate = '';
  @observableRef private accessor rankDisplayInjection: Record<string, TemplateInjection> | undefined;
  /**
   * This and the rarity below are what the first request is sent with, before the server has named
   * any options.
   */
  @observable private accessor currentSort = 'boostvalue';
  @observable private accessor currentRarity: Id = 'all';

  /**
   * Picked once when the modal is made, so that all pages come from the same board even if the
   * props change.
   */
  private readonly board = pick(this.props, ['sport', 'season', 'entityType', 'entityId']);
  private readonly passes = new PagedList({
    // Reads the sort and rarity when it is called, not when the list is made, so a request after a
    // choice carries the new values.
    request: ({ offset }: Cursor<UserPassRecord>) =>
      Api.UserPass.GetUserPassLeaderboard({
        ...this.board,
        before: offset,
        sort: this.currentSort,
        rarity: String(this.currentRarity),
      }),
    itemsOf: ({ feedItems, rankDisplay, ...info }) => {
      this.info = info;
      // Only a rank with a truthy value is taken over. An answer with a value of 0 or without a
      // rankDisplay leaves the last template and injection in place, which is how the rank
      // survives a change of sort.
      if (rankDisplay?.injection?.rank?.value) {
        this.rankDisplayTemplate = rankDisplay.template ?? '';
        this.rankDisplayInjection = rankDisplay.injection;
      }
      return feedItems;
    },
    // Has to name every choice that the request sends. One left out here would change the request
    // but give the list no sign that its rows are outdated.
    filter: () => [this.currentSort, this.currentRarity],
  });

  @actionBound private setSort({ value }: { value: Id }) {
    this.currentSort = String(value);
  }

  /**
   * Clearing the template is enough to hide the rank line. The injection stays behind unseen until
   * the next rank replaces both together.
   */
  @actionBound private setRarity({ value }: { value: Id }) {
    this.currentRarity = value;
    // The user may hold no pass of this rarity.
    this.rankDisplayTemplate = '';
  }

  /**
   * The rarity selector sits inside the block of the sort options, so an answer without
   * sortOptions shows neither of them.
   */
  private renderInfo({ headerDisplay, subHeaderDisplay, sortOptions, rarityOptions }: Info) {
    const { rankDisplayTemplate: template, rankDisplayInjection: injection } = this;
    return (
      <View style={ThemeStore.LightBottomBorderStyle}>
        <View style={[styles.header, ThemeStore.LightBottomBorderStyle]}>
          <KivoText type="heading4" bold>
            {headerDisplay}
          </KivoText>
          <KivoText color="secondary" bold>
            {subHeaderDisplay}
          </KivoText>
        </View>
        {sortOptions && (
          <View style={styles.selectors}>
            <Selector<Id>
              {...choicesOf(sortOptions, this.currentSort)}
              menuHeader="Sort by"
              onChange={this.setSort}
              style={styles.selector}
            />
            {rarityOptions && (
              <Selector<Id>
                {...choicesOf(rarityOptions, this.currentRarity)}
                menuHeader="Filter by rarity"
                onChange={this.setRarity}
                style={styles.selector}
              />
            )}
          </View>
        )}
        {template ? (
          <View style={styles.rank}>
            <UserAvatar user={AuthStore.Info} size={24} />
            <InjectedTemplate template={template} injectionMap={injection} textProps={RankTextProps} />
          </View>
        ) : null}
      </View>
    );
  }

  /**
   * The header waits for the first answer. After a new choice the old one stays up until the next
   * answer replaces info, so the selectors do not vanish while the list loads.
   */
  override render() {
    return (
      <>
        <TextButtonBar header="Leaderboard" confirmText="Close" onConfirm={this.props.onConfirm} />
        {this.info && this.renderInfo(this.info)}
        <PagedListView list={this.passes} canRefresh={false}>
          {(passes, options) => <Feed {...options} items={passes.map(toRow)} itemBorder={null} />}
        </PagedListView>
      </>
    );
  }
}

const { Row, ScreenPadding } = StyleConstants;

/**
 * The selectors may shrink, so that two long labels still fit side by side in one row.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingVertical: 8, paddingHorizontal: ScreenPadding },
  selectors: { ...Row, justifyContent: 'space-between' },
  selector: { flexShrink: 1, borderBottomWidth: 0 },
  rank: { ...Row, gap: 8, height: 36, paddingHorizontal: ScreenPadding },
});
