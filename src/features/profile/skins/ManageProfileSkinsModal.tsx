/*
 * Lets the owner reorder, activate and delete skins in a draggable list. Every change goes through
 * `apply`, which waits for the server's map of skins, passes it to the profile keeper and redraws
 * the list from it. Activating and deleting also go through `applyAlone`, which holds a flag so
 * that a second tap is ignored meanwhile.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { SkinMap, SkinRecord, UserRecord } from '@/api/records/users';
import { send } from '@/core/screens/send';
import { profileKeeper } from '@/features/profile/editing/profileKeeper';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { DraggableList } from '@/ui/lists/draggable/DraggableList';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { sortedSkins } from './sortedSkins';

interface ManageProfileSkinsModalProps extends ModalProps {
  user: UserRecord;
  /** In their order. Read once. */
  skins: readonly SkinRecord[];
}

/** Orders, activates and deletes the own skins. The list changes only with the server's answer. */
export function ManageProfileSkinsModal({ user, onClose, ...props }: ManageProfileSkinsModalProps) {
  const [skins, setSkins] = useState(props.skins);
  // A ref, since handlers must see the new value at once and nothing drawn depends on it.
  const isLoading = useRef(false);

  const apply = async (request: Promise<{ skins: SkinMap }>, updateSelectedSkin: boolean) => {
    const keep = profileKeeper();
    const answer = await send(request);
    // A request that failed gives no answer: the list stays as it was and can be tried again.
    if (!answer) return;
    keep({ ...answer, updateSelectedSkin });
    const left = sortedSkins(answer.skins);
    setSkins(left);
    // With the last skin deleted there is nothing left to manage.
    if (left.length === 0) onClose();
  };

  const applyAlone = async (request: Promise<{ skins: SkinMap }>) => {
    isLoading.current = true;
    await apply(request, true);
    isLoading.current = false;
  };

  // Tapping the active skin sends null, which leaves none active; tapping another sends its own
  // id.
  const toggleActive = ({ skinId, isActive }: SkinRecord) => {
    if (!isLoading.current) applyAlone(Api.User.SetActiveProfileSkin({ skinId: isActive ? null : skinId }));
  };

  const remove = async ({ skinId }: SkinRecord) => {
    if (isLoading.current) return;
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Delete skin',
      text: 'Are you sure you want to delete this skin? This will delete all customized content for this skin.',
    });
    if (confirmed) await applyAlone(Api.User.DeleteProfileSkin({ skinId }));
  };

  // Priorities are positions from 0, so skins 7, 3, 9 get 0, 1, 2, and `sortedSkins` puts them
  // back in that order. The selected skin is left alone.
  const reorder = (ordered: readonly SkinRecord[]) => {
    const skinPriorities = ordered.map(({ skinId }, priority) => ({ skinId, priority }));
    apply(Api.User.ReorderProfileSkins({ skinPriorities }), false);
  };

  // The id includes the active flag, so a row that is activated turns from `2-false` into
  // `2-true`. The skin's own display fields override the user's.
  const items = skins.map(
    (skin): FeedItem => ({
      type: 'ProfileSkinListItem',
      id: `${skin.skinId}-${skin.isActive}`,
      skin,
      user: { ...user, ...skin.displayInfo },
      onDelete: () => remove(skin),
      onSetActive: () => toggleActive(skin),
    }),
  );

  return (
    <DraggableList
      header="Manage Profile Skins"
      instructions="Press on a skin to edit or delete"
      items={items}
      entities={skins}
      isConfigurable
      onUpdateEntities={({ newEntities }) => reorder(newEntities)}
      onClose={onClose}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: 48 } });
