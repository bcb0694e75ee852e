/*
 * Lets the user find, join or create a group in one sheet, and confirms with that group's id. A
 * group picked from the search goes through the join modal first, while the content inside the
 * selector reports its own joins and creations. These paths all end in `onConfirm`, and the bar's
 * button ends in `onCancel`.
 */
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import type { GroupRecord } from '@/api/records/groups';
import type { SportTypes } from '@/constants/SharedConstants';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { GroupExploreContent } from '@/shared/groups/GroupExploreContent';
import { SearchSelector } from '@/ui/inputs/SearchSelector';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { GroupSuggestion } from './GroupSuggestion';

interface GroupExploreModalProps extends ModalProps<{ groupId: Id; isCreate?: boolean }> {
  sport?: SportTypes;
}

/** Search, suggestions and "Create group". It answers with the group that the user is in afterwards. */
export function GroupExploreModal({ sport, onConfirm, onCancel }: GroupExploreModalProps) {
  // If the join modal is not confirmed, this sheet stays open and another group can be picked.
  // `isCreate` is left undefined on this path.
  const handleSelect = async (group: GroupRecord) => {
    const { confirmed } = await ModalStore.Modals.GroupJoin({ group });
    if (confirmed) onConfirm({ groupId: group.id });
  };

  // The bar's confirm button carries the text "Cancel", which is why its `onConfirm` is given
  // `onCancel`.
  return (
    <View style={styles.sheet}>
      <TextButtonBar header="Explore groups" confirmText="Cancel" onConfirm={onCancel} />
      <SearchSelector
        type="groups"
        placeholder="Search by name..."
        hideWhenEmpty
        showDone
        suggestionComponent={GroupSuggestion}
        onSelect={handleSelect}
      >
        <GroupExploreContent
          sport={sport}
          onGroupJoined={(groupId) => onConfirm({ groupId, isCreate: false })}
          onGroupCreated={(groupId) => onConfirm({ groupId, isCreate: true })}
        />
      </SearchSelector>
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { flex: 1 } });
