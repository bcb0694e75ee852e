/*
 * Fetches and shows the settings of one sport and kind, and keeps them in step with changes made
 * elsewhere. A change announced through ProductStore makes it ask for the whole list again if the
 * sport and kind are its own. A removal reported by one of its rows is instead taken out of the
 * local list, without a request.
 */
import { actionBound, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { NotificationSetting } from '@/api/records/notifications';
import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ProductStore } from '@/core/stores/ProductStore';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { NotificationEntitySettingsControl } from './NotificationEntitySettingsControl';
import { NotificationSettingsEntityRow } from './NotificationSettingsEntityRow';

/** Fixed for the life of the list: key it by both. */
interface NotificationsSettingsDisplayProps {
  category: SportTypes;
  breakout: ActivityEntities | null;
}

/** The things of one sport and kind that the user is told of. */
@ReactionEnabled
@FetchEnabled
@observer
export class NotificationsSettingsDisplay extends ScreenComponent<NotificationsSettingsDisplayProps> {
  @observableRef accessor settings: readonly NotificationSetting[] = [];

  Fetch = { Default: () => Api.UserNotification.GetNotificationCategorySettings(this.props) };

  HandleFetch: FetchHandlers<NotificationsSettingsDisplay> = {
    Default: ({ settings }) => {
      this.settings = settings ?? [];
    },
  };

  readonly Reactions = [{ func: () => ProductStore.updateNotifications, action: () => this.handleChange() }];

  private handleChange() {
    const change = ProductStore.updateNotifications;
    // With no change the sport is undefined and differs from the category, so this returns before
    // entityType is read. That also covers the reaction to the store being cleared.
    if (change?.sport !== this.props.category || change.entityType !== this.props.breakout) return;
    this.Request('Default');
    // Other open pages are still to read it.
    queueMicrotask(ProductStore.ClearUpdateNotifications);
  }

  @actionBound private handleRemoveSetting(removed: NotificationSetting) {
    // Compared by key and not by reference, since a new request may have replaced the objects
    // while the row was removing its own.
    this.settings = this.settings.filter((setting) => keyOf(setting) !== keyOf(removed));
  }

  private renderSettings() {
    if (this.settings.length === 0) {
      return (
        <KivoText color="secondary" centered style={StyleConstants.ItemPadding}>
          None added yet
        </KivoText>
      );
    }
    // A setting with categories of its own gets the full control, and any other a plain row. Only
    // the row is given a way to take itself off the list.
    return this.settings.map((setting) =>
      setting.categories ? (
        <NotificationEntitySettingsControl
          key={keyOf(setting)}
          setting={setting}
          categories={setting.categories}
        />
      ) : (
        <NotificationSettingsEntityRow
          key={keyOf(setting)}
          setting={setting}
          onRemove={this.handleRemoveSetting}
        />
      ),
    );
  }

  override render() {
    return (
      <ScreenScrollView contentContainerStyle={styles.list}>
        <Loaded load={this.Load()}>{() => this.renderSettings()}</Loaded>
      </ScreenScrollView>
    );
  }
}

/**
 * All three parts are needed to tell settings apart: a team and a player may both have the id 7.
 */
const keyOf = ({ entityType, entityId, sport }: NotificationSetting) => `${entityType} ${entityId} ${sport}`;

const styles = StyleSheet.create({ list: { flexGrow: 1, paddingTop: 8, paddingBottom: 48 } });
