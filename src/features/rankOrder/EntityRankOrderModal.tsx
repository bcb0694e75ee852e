/*
 * Edits a ranked list of players and teams on a local copy. The fetch fills `entities`, and
 * adding, moving and removing each build a new array and hand it to `setEntities`, so the rows
 * redraw with an animation. `add` works for both types, with a `Kind` supplying the picker and the
 * messages. Saving numbers the rows by their place and confirms only once the server has accepted
 * them.
 */
import { action, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { createRef } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { EntityRankOrder, EntityRankOrderConfig, RankedEntity } from '@/api/records/passes';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { isSameId } from '@/core/tools/isSameId';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { AnimationTools } from '@/ui/AnimationTools';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Loaded } from '@/ui/feedback/Loaded';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { RankOrderEntityRow } from './RankOrderEntityRow';

interface EntityRankOrderModalProps extends ModalProps<{ entityCount: number }> {
  rankOrderId: Id;
}

/**
 * What differs between adding a player and adding a team.
 */
interface Kind {
  entityType: ActivityEntities;
  full: string;
  repeated: string;
  /**
   * Resolves to undefined if nothing was picked. The type is left out of the result because `add`
   * puts it in.
   */
  search(among: {
    sport: SportTypes;
    ignoredKeys: Id[];
  }): Promise<Omit<RankedEntity, 'entityType'> | undefined>;
}

const players: Kind = {
  entityType: ActivityEntities.Player,
  full: 'You have reached the maximum number of players',
  repeated: 'Player already added',
  // Only the fields that a ranked entity needs are copied from the player.
  async search(among) {
    const { player } = await ModalStore.Modals.PlayerSearch({ ...among, includeNoOneOption: false });
    if (!player) return undefined;
    const { id, firstName, lastName, displayName, avatar } = player;
    return { entityId: id, firstName, lastName, displayName, avatar };
  },
};

const teams: Kind = {
  entityType: ActivityEntities.Team,
  full: 'You have reached the maximum number of teams',
  repeated: 'Team already added',
  // A team has a single name, which serves as both `name` and `displayName`.
  async search(among) {
    const { team } = await ModalStore.Modals.TeamSearch(among);
    return team && { entityId: team.id, name: team.name, displayName: team.name, avatar: team.avatar };
  },
};

/** Puts players and teams in an order of one's own. Nothing is sent before "Save". */
@FetchEnabled
@observer
export class EntityRankOrderModal extends ScreenComponent<EntityRankOrderModalProps> {
  @observableRef private accessor entityRankOrder: EntityRankOrder | null = null;
  /**
   * The working copy. Its order is the ranking, and the rows' handlers address entries by index.
   */
  @observableRef private accessor entities: readonly RankedEntity[] = [];
  /**
   * Not observed: only `add` reads it, when pressed, and nothing drawn depends on it.
   */
  private config: EntityRankOrderConfig | undefined;
  private readonly list = createRef<ScrollViewInstance>();

  Fetch = { Default: () => Api.UserPass.GetEntityRankOrderEntities({ rankOrderId: this.props.rankOrderId }) };

  HandleFetch: FetchHandlers<EntityRankOrderModal> = {
    Default: ({ entityRankOrder, config }) => {
      this.entityRankOrder = entityRankOrder;
      this.entities = entityRankOrder.entities ?? [];
      this.config = config;
    },
  };

  /**
   * The animation is set up before the change, so that it applies to the layout that follows.
   */
  @action private setEntities(entities: readonly RankedEntity[]) {
    AnimationTools.LayoutDefault();
    this.entities = entities;
  }

  /**
   * Adds to the end of the list, after checking the limit before the search and for a repeat after
   * it.
   */
  private async add({ entityType, ...kind }: Kind, sport: SportTypes) {
    if (!this.config) return;
    // Ids are compared within one type, as a player and a team may share one.
    const listed = this.entities
      .filter((each) => each.entityType === entityType)
      .map(({ entityId }) => entityId);
    const most = this.config.entityTypeToMaxCount?.[entityType];
    // A limit of 0 or none at all means unlimited. With a limit of 2, the third attempt is turned
    // down before the picker opens.
    if (most && listed.length >= most) return ToastStore.Error({ message: kind.full });
    const found = await kind.search({ sport, ignoredKeys: listed });
    if (!found) return;
    // The picker was told which ids to ignore, but its result is still checked, since a repeat
    // would also give two rows the same key.
    if (listed.some((id) => isSameId(id, found.entityId)))
      return ToastStore.Error({ message: kind.repeated });
    this.setEntities([...this.entities, { entityType, ...found }]);
    // The new row has to be laid out first, or the scroll would stop short of it.
    await AnimationTools.WaitForFrames();
    this.list.current?.scrollToEnd();
  }

  /**
   * The inner `splice` runs first, so `to` is the final place. Moving 0 to 2 in A, B, C, D leaves
   * B, C, D and then gives B, C, A, D.
   */
  private move(from: number, to: number) {
    const entities = [...this.entities];
    entities.splice(to, 0, ...entities.splice(from, 1));
    this.setEntities(entities);
  }

  private step(index: number, by: number) {
    // Past either end there is no entry, so moving the first up or the last down does nothing.
    if (!this.entities[index + by]) return;
    HapticFeedbackTools.LightImpact();
    this.move(index, index + by);
  }

  /**
   * People count from 1 and the array from 0: the row at index 2 is offered as 3, and typing 1
   * moves it to index 0. No value leaves the order alone.
   */
  private async askPosition(index: number) {
    const maxValue = this.entities.length;
    const { value } = await ModalStore.Modals.NumberEntryControl({ defaultValue: index + 1, maxValue });
    if (value) this.move(index, value - 1);
  }

  /**
   * An arrow function, as it is passed to the rows unwrapped and still needs `this`.
   */
  private readonly handleRemove = (index: number) => {
    HapticFeedbackTools.LightImpact();
    this.setEntities(this.entities.filter((_, each) => each !== index));
  };

  /**
   * Sends only type, id and place, counted from 1.
   */
  private async save(rankOrderId: Id) {
    const entities = this.entities.map(({ entityType, entityId }, index) => ({
      entityType,
      entityId,
      priority: index + 1,
    }));
    // A failed request gives no answer, so `onConfirm` is not called and the edited order is kept.
    if (await send(Api.UserPass.SaveEntityRankOrder({ rankOrderId, entities })))
      this.props.onConfirm({ entityCount: entities.length });
  }

  /**
   * Draws nothing until the order has arrived. Row keys join type and id, since player 1 and team
   * 1 may both be listed. Save uses the id of the loaded order, not the one in the props.
   */
  private readonly renderEditor = () => {
    const { entityRankOrder, entities } = this;
    if (!entityRankOrder) return null;
    const { id, sport } = entityRankOrder;
    return (
      <>
        <View style={styles.buttons}>
          <PrimaryButton
            text="Add player"
            isNarrow
            onPress={() => void this.add(players, sport)}
            style={styles.fill}
          />
          <PrimaryButton
            text="Add team"
            isNarrow
            onPress={() => void this.add(teams, sport)}
            style={styles.fill}
          />
        </View>
        <ScrollView ref={this.list} style={styles.fill}>
          {entities.length === 0 && (
            <KivoText color="secondary" centered style={styles.padded}>
              None added yet
            </KivoText>
          )}
          {entities.map((entity, index) => (
            <RankOrderEntityRow
              key={`${entity.entityType}_${entity.entityId}`}
              entity={entity}
              sport={sport}
              index={index}
              isFirst={index === 0}
              isLast={index === entities.length - 1}
              onMoveUp={(at) => this.step(at, -1)}
              onMoveDown={(at) => this.step(at, 1)}
              onPressPriority={(at) => void this.askPosition(at)}
              onRemove={this.handleRemove}
            />
          ))}
        </ScrollView>
        <View style={[styles.padded, { marginBottom: WindowStore.insets.bottom }]}>
          <PrimaryButton text="Save" size="lg" onPress={() => this.save(id)} />
        </View>
      </>
    );
  };

  /**
   * The bar stays outside `Loaded`, so Cancel can be pressed while the order is still loading. Its
   * confirm button is what closes the modal without saving.
   */
  override render() {
    return (
      <>
        <TextButtonBar
          header={this.entityRankOrder?.display}
          confirmText="Cancel"
          onConfirm={this.props.onClose}
        />
        <Loaded load={this.Load()}>{this.renderEditor}</Loaded>
      </>
    );
  }
}

const styles = StyleSheet.create({
  buttons: { ...StyleConstants.Row, ...StyleConstants.ItemPadding, gap: 12 },
  fill: { flex: 1 },
  padded: { padding: StyleConstants.ScreenPadding },
});
