/*
 * Draws the section order held in AuthStore as a draggable list. A drop gives reorder the whole
 * new order, which goes to AuthStore.ShowInfo first and then, the same array, into the request
 * that save is handed. The observer wrapper redraws the list when the stored order changes, so no
 * copy is kept here.
 */
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import { ProfileSectionToLabel } from '@/constants/ProfileDisplay';
import type { UserProfileSectionTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { save } from '@/core/screens/send';
import { DraggableList } from '@/ui/lists/draggable/DraggableList';
import type { ModalProps } from '@/ui/modals/ModalProps';

/** Puts the sections of the own profile in order. Each move is saved, and shows on the profile, at once. */
export const ProfileSectionReorderModal = observer(function ProfileSectionReorderModal({
  onClose,
}: ModalProps) {
  const sections = AuthStore.ProfileSections;

  // Takes the complete list, not the one move, so each request carries the full order.
  const reorder = (profileSections: UserProfileSectionTypes[]) => {
    const shown = AuthStore.ShowInfo(() => ({ profileSections }));
    const order = { profileSectionPriority: profileSections };
    void save(shown, () => Api.User.UpdateUserProfileSectionPriority(order));
  };

  return (
    <DraggableList
      header="Re-order sections"
      items={sections.map((id) => ({ id, type: 'GeneralListItem', label: ProfileSectionToLabel[id] }))}
      entities={sections}
      isConfigurable
      onUpdateEntities={({ newEntities }) => reorder(newEntities)}
      onClose={onClose}
    />
  );
});
