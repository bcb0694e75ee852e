import { useState } from 'react';
import { Api } from '@/api/Api';
import { ProfileSectionToLabel } from '@/constants/ProfileDisplay';
import type { UserProfileSectionTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import { DraggableList } from '@/ui/lists/draggable/DraggableList';
import type { ModalProps } from '@/ui/modals/ModalProps';

/** Puts the sections of the own profile in order. Each move is saved, and shows on the profile, at once. */
export function ProfileSectionReorderModal({ onClose }: ModalProps) {
  const [sections, setSections] = useState(() => AuthStore.ProfileSections);

  const save = (profileSections: UserProfileSectionTypes[]) => {
    setSections(profileSections);
    AuthStore.SetInfo({ profileSections });
    // If it is lost, the next load of the record brings the former order back.
    void send(Api.User.UpdateUserProfileSectionPriority({ profileSectionPriority: profileSections }));
  };

  return (
    <DraggableList
      header="Re-order sections"
      items={sections.map((id) => ({ id, type: 'GeneralListItem', label: ProfileSectionToLabel[id] }))}
      entities={sections}
      isConfigurable
      onUpdateEntities={({ newEntities }) => save(newEntities)}
      onClose={onClose}
    />
  );
}
