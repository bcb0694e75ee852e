/*
 * Shows one checklist: its title in the bar, the reward if there is one, and a row for each task.
 * `Fetch.Default` asks for the record by key, `HandleFetch.Default` stores it, and that assignment
 * makes the observing render run again. The checkboxes mirror `completed` and are given no handler
 * here, so nothing is ticked off in this modal.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { ChecklistRecord } from '@/api/records/users';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { Loaded } from '@/ui/feedback/Loaded';
import { Checkbox } from '@/ui/inputs/Checkbox';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/** The tasks of one checklist, and what finishing them earns. */
@FetchEnabled
@observer
export class UserChecklistModal extends ScreenComponent<ModalProps & { checklistKey: string }> {
  /**
   * Tracked by reference: assigning a new record redraws the modal, while changing a task inside
   * the present one would not.
   */
  @observableRef private accessor checklist: ChecklistRecord | null = null;

  /**
   * The props are read when the fetch runs, not when the field is set up.
   */
  Fetch = { Default: () => Api.User.GetChecklist({ checklistKey: this.props.checklistKey }) };

  HandleFetch: FetchHandlers<UserChecklistModal> = {
    Default: ({ checklist }) => {
      this.checklist = checklist;
    },
  };

  /**
   * An arrow function, because `render` hands it over bare and it still needs `this`.
   */
  private readonly renderTasks = () => {
    // The empty object lets the destructuring work while the record is null; both parts are then
    // skipped.
    const { completionDisplay, items } = this.checklist ?? {};
    const line = ThemeStore.LightBottomBorderStyle;
    return (
      <ScrollView>
        {completionDisplay ? (
          <View style={[StyleConstants.ItemPadding, line]}>
            <KivoText type="label" color="secondary" bold centered>
              Completion reward
            </KivoText>
            <KivoText color="primary" bold centered numberOfLines={null}>
              {completionDisplay}
            </KivoText>
          </View>
        ) : null}
        {items?.map(({ key, label, detail, completed }) => (
          <View key={key} style={[styles.task, line]}>
            <Checkbox isSelected={completed} />
            <View style={styles.texts}>
              <KivoText bold numberOfLines={null}>
                {label}
              </KivoText>
              {detail ? (
                <KivoText type="label" color="secondary" numberOfLines={null}>
                  {detail}
                </KivoText>
              ) : null}
            </View>
          </View>
        ))}
      </ScrollView>
    );
  };

  /**
   * The bar stands outside `Loaded`, so "Done" is there before the title is known.
   */
  override render() {
    const { onClose } = this.props;
    return (
      <>
        <TextButtonBar header={this.checklist?.title} confirmText="Done" onConfirm={() => onClose()} />
        <Loaded load={this.Load()}>{this.renderTasks}</Loaded>
      </>
    );
  }
}

const styles = StyleSheet.create({
  task: { ...StyleConstants.Row, ...StyleConstants.ItemPadding, gap: 12 },
  texts: { flex: 1, gap: 2 },
});
