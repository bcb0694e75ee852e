/*
 * Shows a row of progress for each checklist, and a press on a row opens that checklist in a
 * modal. The Default fetch asks the API, the handler of the same name puts the list into an
 * observable field, and the observed render draws it.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { ChecklistSummary } from '@/api/records/users';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { LateBlock } from '@/ui/feedback/LateBlock';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ActionProgressDisplay } from './ActionProgressDisplay';

/**
 * With 3 of 5 items done, the progress text is the title, a bullet and "3/5". The subtitle takes
 * the place of the row's title.
 */
const renderChecklist = (checklist: ChecklistSummary) => {
  const { checklistKey, title, subtitle, numCompleted, totalItems, avatarSource } = checklist;
  return (
    <ActionProgressDisplay
      key={checklistKey}
      avatarSource={avatarSource}
      progressDisplay={`${title}${StyleConstants.BulletSpaced}${numCompleted}/${totalItems}`}
      title={subtitle}
      fillValue={numCompleted}
      total={totalItems}
      onPress={() => void ModalStore.Modals.UserChecklist({ checklistKey })}
    />
  );
};

/** How far the user has come with each checklist. It takes no room until there are some. */
@FetchEnabled
@observer
export class UserChecklistDisplay extends ScreenComponent {
  /**
   * Observed by reference: replace the array to have it redrawn, since a change inside it goes
   * unnoticed.
   */
  @observableRef private accessor checklists: readonly ChecklistSummary[] = [];

  Fetch = { Default: () => Api.User.GetChecklistsAndInfo() };

  HandleFetch: FetchHandlers<UserChecklistDisplay> = {
    Default: ({ checklists }) => {
      this.checklists = checklists ?? [];
    },
  };

  override render() {
    const { checklists } = this;
    // The comparison matters: a bare length of 0 would itself be rendered, and React Native fails
    // on text outside a text component.
    return (
      <LateBlock>
        {checklists.length > 0 && <View style={styles.list}>{checklists.map(renderChecklist)}</View>}
      </LateBlock>
    );
  }
}

const styles = StyleSheet.create({
  list: { gap: 8, marginBottom: 20, paddingHorizontal: StyleConstants.ScreenPadding },
});
