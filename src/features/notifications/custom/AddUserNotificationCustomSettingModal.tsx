/*
 * Shows a form for one custom rule and sends it when the button is pressed. The request brings the
 * types of rule on offer and, for an edit, the saved rule, from which HandleFetch fills the form.
 * The type decides which thresholds and tags are shown, so choosing another one drops the values
 * entered for the last. The form lives in this component's state until save sends it, and the
 * parent hears of the rule through onConfirm.
 */
import { xor } from 'es-toolkit';
import { action, actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type {
  CustomNotificationOption,
  CustomNotificationSetting,
  NotificationTarget,
  NotificationThresholdValues,
} from '@/api/records/notifications';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { BottomBar } from '@/features/notifications/BottomBar';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { Selector } from '@/ui/inputs/Selector';
import { SwitchInput } from '@/ui/inputs/SwitchInput';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { UserNotificationCustomThresholdControl } from './UserNotificationCustomThresholdControl';

/**
 * The fields of the target are props of their own here, so the props can be passed whole to both
 * requests.
 */
interface RuleModalProps extends ModalProps<{ setting: CustomNotificationSetting }>, NotificationTarget {
  /** The rule to edit; without it one is added. */
  customSettingId?: Id;
}

/** Writes one rule. Nothing is saved before its button is pressed. */
@FetchEnabled
@observer
export class AddUserNotificationCustomSettingModal extends ScreenComponent<RuleModalProps> {
  @observableRef private accessor options: readonly CustomNotificationOption[] = [];
  @observable private accessor type: string | undefined;
  /**
   * By the value that names each threshold. A missing entry and null both mean the default
   * behaviour.
   */
  @observableRef private accessor thresholds: NotificationThresholdValues = {};
  /**
   * An empty list stands for all tags, both when a rule is read and when it is saved.
   */
  @observableRef private accessor tagIds: Id[] = [];
  /**
   * Kept beside tagIds, because the empty list cannot tell all tags from none picked yet, as it is
   * just after the switch is turned off.
   */
  @observable private accessor hasAllTags = true;

  Fetch = { Default: () => Api.UserNotification.GetCustomSettingInfo(this.props) };

  HandleFetch: FetchHandlers<AddUserNotificationCustomSettingModal> = {
    Default: ({ options, setting }) => {
      this.options = options ?? [];
      // A saved rule keeps its type, and a new one starts with the first option. With neither, the
      // type stays undefined and the form gives way to the empty state.
      this.type = (setting ?? this.options[0])?.type;
      this.thresholds = setting?.thresholds ?? {};
      this.tagIds = setting?.tagIds ?? [];
      this.hasAllTags = this.tagIds.length === 0;
    },
  };

  @actionBound private chooseType({ value }: { value: string }) {
    // Pressing the type that is already chosen must not wipe what was entered for it.
    if (value === this.type) return;
    this.type = value;
    this.thresholds = {};
    this.tagIds = [];
  }

  @actionBound private setThreshold({ threshold, value }: { threshold: string; value: number | null }) {
    // A new object each time, since the field is tracked by reference and a change in place would
    // not render. Setting b to null in { a: 3 } gives { a: 3, b: null }.
    this.thresholds = { ...this.thresholds, [threshold]: value };
  }

  @actionBound private setAllTags({ value }: { value: boolean }) {
    this.hasAllTags = value;
    // Cleared both ways: turned on, no single tag may remain in the rule, and turned off, the
    // picking starts from nothing.
    this.tagIds = [];
  }

  @action private toggleTag(id: Id) {
    // Adds the id if it is missing and takes it out if it is there: with [3, 5], pressing 5 gives
    // [3] and pressing 7 gives [3, 5, 7].
    this.tagIds = xor(this.tagIds, [id]);
  }

  private async save(type: string) {
    const { thresholds, tagIds } = this;
    // One call both adds and edits: customSettingId comes along with the props if there is one.
    // The form's own values are spread last, so they win over props of the same name.
    const answer = await send(
      Api.UserNotification.AddUserNotificationCustomSetting({ ...this.props, type, thresholds, tagIds }),
    );
    // Without an answer onConfirm is not called, and what was entered is still in the form for
    // another try.
    if (answer) this.props.onConfirm({ setting: answer.setting });
  }

  private renderTag(id: Id, hashTag: string) {
    const isChosen = this.tagIds.includes(id);
    const { Borders, Backgrounds } = ThemeStore;
    return (
      <KivoTouchable
        key={id}
        role="checkbox"
        aria-checked={isChosen}
        hitSlop={null}
        onPress={() => this.toggleTag(id)}
        style={[styles.tag, Borders.Primary, isChosen && Backgrounds.Primary]}
      >
        <KivoText bold color={isChosen ? 'onPrimary' : 'primary'}>
          #{hashTag}
        </KivoText>
      </KivoTouchable>
    );
  }

  private renderForm(buttonText: string) {
    const { type, options } = this;
    if (!type) return <EmptyState displayIcon="bell" />;
    // A saved type that is no longer among the options has no thresholds or tags to show. The
    // scroll view below is keyed by the type, so its controls are mounted afresh and none carries
    // its state over from another type.
    const { thresholds, tags } = options.find((option) => option.type === type) ?? {};
    return (
      <>
        <Selector
          options={options.map(({ type, label }) => ({ value: type, label }))}
          selectedValue={type}
          onChange={this.chooseType}
          style={styles.selector}
        />
        <ScreenScrollView key={type} contentContainerStyle={styles.choices}>
          {thresholds?.map((threshold) => (
            <UserNotificationCustomThresholdControl
              key={threshold.value}
              threshold={threshold}
              value={this.thresholds[threshold.value]}
              onChange={this.setThreshold}
            />
          ))}
          {tags?.length ? (
            <View>
              <SwitchInput
                label="All tags"
                labelType="heading5"
                labelBold
                isEnabled={this.hasAllTags}
                onToggle={this.setAllTags}
              />
              {!this.hasAllTags && (
                <View style={styles.tags}>{tags.map(({ id, hashTag }) => this.renderTag(id, hashTag))}</View>
              )}
            </View>
          ) : null}
        </ScreenScrollView>
        <BottomBar>
          <PrimaryButton text={buttonText} onPress={() => this.save(type)} />
        </BottomBar>
      </>
    );
  }

  override render() {
    // Compared with undefined and not by truthiness, so that any id that is given counts as an
    // edit. The bar's confirm button serves as Cancel: it closes without saving.
    const { customSettingId, onClose } = this.props;
    return (
      <View style={styles.sheet}>
        <TextButtonBar header="Custom setting" confirmText="Cancel" onConfirm={onClose} />
        <Loaded load={this.Load()}>
          {() => this.renderForm(customSettingId === undefined ? 'Add' : 'Update')}
        </Loaded>
      </View>
    );
  }
}

const { ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  selector: { marginVertical: 8 },
  choices: { paddingVertical: 8, gap: 12 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: ScreenPadding },
  tag: { paddingHorizontal: 12, paddingVertical: 5, borderRadius: 16, borderWidth: 1 },
});
