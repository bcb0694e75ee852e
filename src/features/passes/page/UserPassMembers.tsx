/*
 * Lists who holds a pass of one entity and season, under a count, a sort selector and a button for
 * the leaderboard. Fetch reads the props and the sort at the time of each request, HandleFetch
 * stores the users that come back, and render draws them once loaded. A new sort has to be stored
 * before the next request, because the request takes it from the field.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { PassHolder, PassInfo } from '@/api/records/passes';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { isSameId } from '@/core/tools/isSameId';
import { StringTools } from '@/core/tools/StringTools';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { UserItem } from '@/shared/people/UserItem';
import { TextButton } from '@/ui/buttons/TextButton';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { Icon } from '@/ui/icons/Icon';
import { Selector } from '@/ui/inputs/Selector';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface UserPassMembersProps
  extends Pick<PassInfo, 'entityType' | 'entityId' | 'sport' | 'season' | 'count'> {
  /** Nobody can get one any more. */
  isClosed: boolean;
  /**
   * Null while no pass is on view. It decides where a press on a holder leads.
   */
  viewingUserPassId: Id | null;
}

const sorts = [
  { label: 'Oldest', value: 'top' },
  { label: 'Latest', value: 'latest' },
] as const;

type Sort = (typeof sorts)[number]['value'];

/** Who holds a pass of the entity and the season. */
@FetchEnabled
@observer
export class UserPassMembers extends ScreenComponent<UserPassMembersProps> {
  /**
   * The first option, 'top', is the one labelled Oldest, so the list starts with that order
   * selected.
   */
  @observable private accessor type: Sort = 'top';
  /**
   * Held by reference, so a new list has to be assigned whole; pushing into this array would not
   * redraw anything.
   */
  @observableRef private accessor holders: PassHolder[] = [];

  /**
   * The fetch and the leaderboard both take these four fields, which keeps them on the same set of
   * passes.
   */
  private get series() {
    const { sport, season, entityType, entityId } = this.props;
    return { sport, season, entityType, entityId };
  }

  readonly Fetch = { Default: () => Api.UserPass.GetPassMembers({ ...this.series, type: this.type }) };

  readonly HandleFetch: FetchHandlers<UserPassMembers> = {
    // An answer without users counts as an empty list, which leads to the empty state instead of a
    // failing map in render.
    Default: ({ users }) => {
      this.holders = users ?? [];
    },
  };

  /**
   * Bound because the selector gets it as a bare function. If the request came before the
   * assignment, it would be sent with the previous sort.
   */
  @actionBound private handleSort({ value }: { value: Sort }) {
    this.type = value;
    this.Request('Default', { isReset: true });
  }

  /**
   * With pass 7 on view, pressing the holder of pass 7 goes to that user, since the viewer would
   * only show the same pass again. Pressing the holder of pass 9 opens the viewer on 9.
   */
  private open({ userName, userPassId }: PassHolder) {
    if (isSameId(userPassId, this.props.viewingUserPassId)) Navigation.User.Push({ userName });
    else Navigation.UserPassViewer.Push({ userPassId });
  }

  override render() {
    const load = this.Load();
    const { isClosed } = this.props;
    // The holders are also empty before the first answer, so HasLoaded keeps the empty state from
    // showing during loading. This return replaces the whole section, with its count, sort and
    // leaderboard button.
    if (load.HasLoaded && this.holders.length === 0) {
      const displayPhrase = isClosed ? 'Nobody holds this card' : undefined;
      return <EmptyState displayType="emptyPassHolders" displayPhrase={displayPhrase} />;
    }
    return (
      <View>
        <View style={styles.row}>
          <KivoText type="bigBody" bold color="secondary" style={styles.title}>
            Card holders
          </KivoText>
          <Icon name="pass" size={14} fill={ThemeStore.Colors.TextSecondary} />
          <KivoText type="bigBody" bold color="secondary">
            {StringTools.AddCommaToInteger(this.props.count ?? 0)}
          </KivoText>
        </View>
        <View style={[styles.row, styles.controls]}>
          <Selector
            options={sorts}
            selectedValue={this.type}
            onChange={this.handleSort}
            style={styles.sort}
          />
          <TextButton
            text="View leaderboard"
            bold
            onPress={() => void ModalStore.Modals.UserPassLeaderboard(this.series)}
          />
        </View>
        <Loaded load={load} isInline>
          {() =>
            this.holders.map((holder) => (
              <UserItem key={holder.id} user={holder} isPadded onPress={() => this.open(holder)} />
            ))
          }
        </Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, paddingHorizontal: StyleConstants.ScreenPadding, gap: 4 },
  sort: { paddingLeft: 0 },
  title: { marginRight: 4 },
  controls: { justifyContent: 'space-between', marginBottom: 8 },
});
