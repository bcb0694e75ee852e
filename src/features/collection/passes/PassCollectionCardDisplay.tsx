import { pick } from 'es-toolkit';
import { action, actionBound, observable, observableRef, reaction } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id, OptionRecord } from '@/api/records/common';
import type { UserPassRecord } from '@/api/records/passes';
import { ActivityEntities } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { isSameId } from '@/core/tools/isSameId';
import { StringTools } from '@/core/tools/StringTools';
import type { CollectionContentProps } from '@/features/collection/CollectionContent';
import { UserPassStore } from '@/models/cards/UserPassStore';
import { UserPassCard } from '@/shared/cards/UserPassCard';
import { Clear } from '@/shared/cards/viewer/CollectionFilter';
import { choicesOf, idOfOption } from '@/shared/cards/viewer/filterMenu';
import { TextButton } from '@/ui/buttons/TextButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { Icon } from '@/ui/icons/Icon';
import { Selector } from '@/ui/inputs/Selector';
import { PageEnd } from '@/ui/lists/PageEnd';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import type { PassKind } from './PassKind';

interface PassCollectionCardDisplayProps
  extends Partial<PassKind>,
    Pick<CollectionContentProps, 'userId' | 'onCardSelected'> {
  cohort?: string;
  defaultFilter?: Id;
}

const CappedCount = 10;

/** A person's passes at full size, under the sorts and filters that the server offers. */
@FetchEnabled
@ContentRegistrationEnabled
@observer
export class PassCollectionCardDisplay extends ScreenComponent<PassCollectionCardDisplayProps> {
  @observableRef private accessor passes: readonly UserPassRecord[] = [];
  @observableRef private accessor viewOptions: readonly OptionRecord[] | undefined;
  @observableRef private accessor filterOptions: readonly OptionRecord[] | undefined;
  @observable private accessor view: Id | undefined;
  @observable private accessor filter = this.props.defaultFilter;
  /** Until the end of the first cards comes near. */
  @observable private accessor isCapped = true;
  private stopFollowing?: () => void;

  Fetch = {
    Default: () =>
      Api.UserPass.GetPassesForUser({
        ...pick(this.props, ['userId', 'sport', 'season', 'entityType', 'cohort']),
        view: this.view,
        filter: this.filter,
      }),
  };

  HandleFetch: FetchHandlers<PassCollectionCardDisplay> = {
    Default: ({ passes, viewOptions, filterOptions }) => {
      this.passes = UserPassStore.Process({ registrationId: this.ContentRegistrationId, items: passes });
      if (!this.viewOptions && viewOptions?.length) {
        this.viewOptions = viewOptions;
        this.view = idOfOption(viewOptions[0]);
      }
      if (filterOptions?.length) this.filterOptions ??= filterOptions;
    },
  };

  override componentDidMount() {
    super.componentDidMount?.();
    this.stopFollowing = reaction(
      () => AuthStore.Passes.length,
      () => this.Request(),
    );
  }

  override componentWillUnmount() {
    super.componentWillUnmount?.();
    this.stopFollowing?.();
  }

  onRefresh() {
    return this.Request('Default', { isRefresh: true });
  }

  @action private startOver(choice: { view?: Id; filter?: Id }) {
    Object.assign(this, choice);
    this.passes = [];
    this.Request('Default', { isReset: true });
  }

  @actionBound private removePass({ userPassId }: { userPassId: Id }) {
    this.passes = this.passes.filter(({ id }) => !isSameId(id, userPassId));
  }

  @actionBound private liftCap() {
    this.isCapped = false;
  }

  private renderControls(viewOptions: readonly OptionRecord[]) {
    const { filter, filterOptions = [], passes } = this;
    const active = filterOptions.find((option) => isSameId(idOfOption(option), filter));
    const filterLabel = active?.label ?? 'All';
    return (
      <View style={[StyleConstants.Row, ThemeStore.LightBottomBorderStyle]}>
        <Selector<Id>
          {...choicesOf(viewOptions, this.view)}
          menuHeader="Sort by"
          onChange={({ value }) => this.startOver({ view: value })}
          style={styles.selector}
        />
        <Selector<Id>
          options={filterOptions.map((option) => ({
            value: idOfOption(option) as Id,
            label: option.label,
            controlParams: option === active ? { label: 'Clear', controlValue: Clear } : undefined,
          }))}
          emptyText={filterLabel}
          menuHeader="Filter"
          menuDescription={filterLabel}
          onChange={({ value, controlValue }) =>
            this.startOver({ filter: controlValue === Clear ? undefined : value })
          }
          style={styles.selector}
        />
        {passes.length > 0 && (
          <View style={styles.count}>
            <Icon name="cards" size={14} fill={ThemeStore.Colors.TextSecondary} />
            <KivoText color="secondary" bold>
              {StringTools.AddCommaToInteger(passes.length)}
            </KivoText>
          </View>
        )}
      </View>
    );
  }

  private renderEmpty() {
    return (
      <View style={styles.empty}>
        <KivoText color="secondary">No cards yet</KivoText>
        {this.filter !== undefined && (
          <TextButton text="Clear filters" onPress={() => this.startOver({ filter: undefined })} />
        )}
      </View>
    );
  }

  override render() {
    const { passes, viewOptions, isCapped } = this;
    const { onCardSelected } = this.props;
    const onPress =
      onCardSelected && ((card: UserPassRecord) => onCardSelected({ type: ActivityEntities.UserPass, card }));
    const renderCards = () => (
      <View style={styles.cards}>
        {passes.slice(0, isCapped ? CappedCount : undefined).map((pass) => (
          <UserPassCard key={pass.id} pass={pass} onPress={onPress} onPassResold={this.removePass} />
        ))}
        {isCapped && <PageEnd onReached={this.liftCap} />}
      </View>
    );
    return (
      <>
        {viewOptions && (passes.length > 0 || this.filter !== undefined) && this.renderControls(viewOptions)}
        <Loaded load={this.Load()}>{() => (passes.length > 0 ? renderCards() : this.renderEmpty())}</Loaded>
      </>
    );
  }
}

const { Row, ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  selector: { flexShrink: 1, paddingRight: 0, borderBottomWidth: 0 },
  count: { ...Row, gap: 4, marginLeft: 'auto', paddingHorizontal: ScreenPadding },
  empty: { alignItems: 'center', gap: 8, paddingVertical: 32 },
  cards: { alignItems: 'center', gap: 16, paddingVertical: 16 },
});
