/*
 * Loads the notification setting of one target and lets the user change or remove it. The answer
 * fills four observable fields, from which the render picks an empty state, an error, the
 * controls, or an error above the controls. Custom rules are held here, and their control reports
 * saves and removals back; the plain switches work on a copy of their own. A removal closes the
 * screen if it is still in view.
 */
import { action, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type {
  CustomNotificationInfo,
  CustomNotificationSetting,
  NotificationOptionGroup,
  NotificationSetting,
  NotificationSettingInfo,
} from '@/api/records/notifications';
import { ActivityEntities } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ToastStore } from '@/core/stores/ToastStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { TextButton } from '@/ui/buttons/TextButton';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { BottomBar } from './BottomBar';
import { NotificationCustomSettingsControl } from './custom/NotificationCustomSettingsControl';
import { NotificationEntitySettingsControl } from './NotificationEntitySettingsControl';
import { announceChange, removeNotifications } from './removeNotifications';

/** What the user is told of one team, player, game or sport. Loading it turns its notifications on. */
@FetchEnabled
@observer
export class NotificationEntityScreen extends ScreenComponent<ScreenProps<'NotificationEntity'>> {
  /**
   * Undefined until the first answer, and again after an answer without a setting, which takes the
   * controls and the Remove button away.
   */
  @observableRef accessor setting: NotificationSetting | undefined;
  @observableRef accessor categories: readonly NotificationOptionGroup[] = [];
  /**
   * Held by reference, so a change inside the object goes unnoticed: it must be replaced, as
   * `replaceRule` does.
   */
  @observableRef accessor customInfo: CustomNotificationInfo | undefined;
  @observable accessor errorMessage: string | undefined;

  /**
   * Must be taken when the screen is created. Read at fetch time, it would equal the current
   * account and the check below could not fail.
   */
  private readonly openedBy = AuthStore.UserId;
  private readonly params = this.props.route.params;
  /**
   * The params without the header, which serves for display and is no part of what the requests
   * address.
   */
  private readonly target = {
    category: this.params.category,
    breakout: this.params.breakout,
    entityId: this.params.entityId,
  };

  Fetch = {
    // An account that takes over while the screen is open has not asked for these notifications.
    Default: async (): Promise<NotificationSettingInfo> =>
      AuthStore.UserId === this.openedBy
        ? Api.UserNotification.GetNotificationEntitySettingInfo(this.target)
        : { categories: [] },
  };

  HandleFetch: FetchHandlers<NotificationEntityScreen> = {
    // All four fields are set on each answer, so one that is missing from a later answer does not
    // keep its old value.
    Default: ({ setting, categories, customInfo, errorMessage, isCreate }) => {
      this.setting = setting;
      this.categories = categories ?? [];
      this.customInfo = customInfo;
      this.errorMessage = errorMessage;
      // Only a load that has just created the setting is announced. With a header of "Team A" the
      // toast reads "Team A added"; with none, or an empty one, "Notifications added".
      if (!isCreate) return;
      announceChange(this.target);
      ToastStore.Success({ message: `${this.params.header || 'Notifications'} added` });
    },
  };

  private readonly remove = async () => {
    if (!(await removeNotifications(this.target, this.params.header))) return;
    // The user may have left meanwhile: going back would close what they see now.
    if (this.props.navigation.isFocused()) this.props.navigation.goBack();
  };

  /** Drops the rule, and puts its new form, if it has one, at the end. */
  @action private replaceRule({ id }: CustomNotificationSetting, ...saved: CustomNotificationSetting[]) {
    if (!this.customInfo) return;
    // With rules 1, 2 and 3, saving 2 gives 1, 3, 2 and removing it gives 1, 3. A rule with a new
    // id is simply added at the end.
    const others = this.customInfo.settings?.filter((rule) => rule.id !== id) ?? [];
    this.customInfo = { ...this.customInfo, settings: [...others, ...saved] };
  }

  /**
   * A save passes the rule twice: first for the id to drop, then as the form to add. A removal
   * passes it once, so nothing is put back.
   */
  private renderControls(setting: NotificationSetting) {
    return (
      <>
        {this.customInfo && (
          <NotificationCustomSettingsControl
            info={this.customInfo}
            target={this.target}
            onSave={(rule) => this.replaceRule(rule, rule)}
            onRemove={(rule) => this.replaceRule(rule)}
          />
        )}
        <NotificationEntitySettingsControl setting={setting} categories={this.categories} />
      </>
    );
  }

  private renderLoaded() {
    const { setting, categories, errorMessage } = this;
    // An error without a setting goes past this, and shows above an empty scroll view. A setting
    // without categories shows neither switches nor custom rules, yet can still be removed unless
    // it is that of a whole sport.
    if (!setting && !errorMessage) return <EmptyState displayIcon="bell" />;
    return (
      <>
        {errorMessage ? (
          <KivoText role="alert" color="red" numberOfLines={null} style={StyleConstants.ItemPadding}>
            {errorMessage}
          </KivoText>
        ) : null}
        <ScreenScrollView contentContainerStyle={styles.controls}>
          {setting && categories.length > 0 && this.renderControls(setting)}
        </ScreenScrollView>
        {setting && this.target.breakout !== ActivityEntities.Sport && (
          <BottomBar>
            <TextButton text="Remove" size="lg" color="red" onPress={this.remove} />
          </BottomBar>
        )}
      </>
    );
  }

  override render() {
    return (
      <Loaded load={this.Load()} needsPress>
        {() => this.renderLoaded()}
      </Loaded>
    );
  }
}

const styles = StyleSheet.create({ controls: { paddingBottom: 48 } });
