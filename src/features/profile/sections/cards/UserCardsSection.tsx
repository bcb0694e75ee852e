/*
 * Loads the named rows of featured cards for a profile and draws one row component for each. The
 * rows live in a saved value, which the fetch, the answers to adding and removing, and a local
 * rename all write to. Each row loads its own cards and calls back here for whatever concerns the
 * list of rows. An owner without rows gets a header with an "Add row" button, while a visitor gets
 * nothing.
 */
import { observable } from 'mobx';
import { observer } from 'mobx-react';
import { View } from 'react-native';
import { Api } from '@/api/Api';
import type { FeaturedCardRow } from '@/api/records/albums';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { SavedValue } from '@/core/screens/SavedValue';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { askUpToDate } from '@/core/tools/Unsaved';
import type { SectionProps } from '@/features/profile/sections/SectionProps';
import { UserSectionHeader } from '@/features/profile/sections/UserSectionHeader';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { listNames } from '@/shared/people/listNames';
import { Hint } from './Hint';
import { UserCardsSectionRow } from './UserCardsSectionRow';

/** The cards and passes that a person shows off, in rows that they have named. */
@FetchEnabled
@observer
export class UserCardsSection extends ScreenComponent<SectionProps> {
  private readonly saved = new SavedValue<readonly FeaturedCardRow[]>(
    listNames.featuredRows(this.props.user.id, this.props.skinId),
    [],
  );
  /**
   * Stays 0 until the first answer, so it means nothing before then.
   */
  @observable private accessor rowLimit = 0;

  Fetch = {
    Default: () => {
      const { user, skinId } = this.props;
      return askUpToDate(() => Api.User.GetFeaturedCardRows({ userId: user.id, skinId }));
    },
  };

  HandleFetch: FetchHandlers<UserCardsSection> = {
    Default: ({ rows, rowLimit }) => {
      this.saved.Set(rows);
      this.rowLimit = rowLimit;
    },
  };

  private get rows() {
    return this.saved.Value;
  }

  /**
   * A null answer leaves the rows as they were.
   */
  private takeRows(answer: { rows: FeaturedCardRow[] } | null) {
    if (answer) this.saved.Set(answer.rows);
  }

  /**
   * The fetch has to be checked first: with nothing loaded, 0 rows against a limit of 0 would read
   * as a full list. In that state the press loads again instead.
   */
  private readonly handleAddRow = oneAtATime(async () => {
    if (!this.HasFetched.Default) return this.Request();
    if (this.rows.length >= this.rowLimit)
      return ToastStore.Info({ message: `${this.rowLimit} row limit reached. Remove a row first.` });
    this.takeRows(await send(Api.User.AddFeaturedCardRow({ skinId: this.props.skinId })));
  });

  private readonly handleRemoveRow = async (row: number) =>
    this.takeRows(await send(Api.User.RemoveFeaturedCardRow({ row, skinId: this.props.skinId })));

  /**
   * Sends nothing. The row calls this once its rename dialog has returned a text, and just the
   * header in the local list changes.
   */
  private readonly handleUpdateRow = ({ row, headerText }: { row: number; headerText: string }) =>
    this.saved.Change((rows) =>
      rows.map((each) => (each.row === row ? { ...each, header: headerText } : each)),
    );

  /**
   * Loads again once the dialog has closed, because the new order is not taken from its result.
   */
  private readonly handleReorderRows = async () => {
    await ModalStore.Modals.UserFeaturedCardRowReorder({ rows: this.rows, skinId: this.props.skinId });
    this.Request();
  };

  override render() {
    const { user, skinId, isConfigurable } = this.props;
    const { rows } = this;
    // This also holds while the first load is running or has failed, so a visitor sees no header
    // that might vanish again.
    if (rows.length === 0 && !isConfigurable) return null;
    // The hint waits for a successful fetch, since before that an empty list does not prove that
    // there are no rows.
    if (rows.length === 0)
      return (
        <View>
          <UserSectionHeader
            header="Featured cards"
            viewMoreText="Add row"
            iconName="plus"
            onViewMore={this.handleAddRow}
          />
          {this.HasFetched.Default && <Hint text='Press "Add Row" to feature your cards' />}
        </View>
      );
    // With a limit of 3, two rows get both optional handlers, three rows lose "Add row", and a
    // single row has no "Reorder rows". A handler left undefined drops its entry from the row's
    // menu.
    return rows.map(({ row, header }) => (
      <UserCardsSectionRow
        key={row}
        user={user}
        skinId={skinId}
        isConfigurable={isConfigurable}
        row={row}
        header={header}
        onRemoveRow={this.handleRemoveRow}
        onUpdateRow={this.handleUpdateRow}
        onAddRow={rows.length < this.rowLimit ? this.handleAddRow : undefined}
        onReorderRows={rows.length > 1 ? this.handleReorderRows : undefined}
      />
    ));
  }
}
