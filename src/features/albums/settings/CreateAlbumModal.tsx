/*
 * Shows a form that creates an album or a gallery, or edits and deletes an existing one. The
 * values live in an AlbumDraft made once per mount; the inputs write to it and this observer
 * redraws from it. One state value names the running task, whether picking a picture, saving or
 * deleting, and it both holds off new tasks and decides what shows as loading. The modal confirms
 * after the draft reports success; on failure it stays open with the values kept.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AlbumRecord } from '@/api/records/albums';
import { ErrorService } from '@/core/ErrorService';
import { visibleText } from '@/core/tools/visibleText';
import { CardAlbumBackground } from '@/features/albums/gallery/CardAlbumBackground';
import type { AlbumModel } from '@/models/cards/AlbumModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { AlbumAvatar } from '@/shared/albums/AlbumAvatar';
import { pickImage } from '@/shared/images/pickImage';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoInput } from '@/ui/inputs/KivoInput';
import { SwitchInput } from '@/ui/inputs/SwitchInput';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { AlbumDraft } from './AlbumDraft';
import { PictureButton } from './PictureButton';

/**
 * The result carries a new album after creating, isDeleting after a deletion, and neither after an
 * edit.
 */
interface CreateAlbumModalProps extends ModalProps<{ album?: AlbumRecord; isDeleting?: boolean }> {
  /** The one to edit. */
  album?: AlbumModel | null;
  /**
   * Makes this the form of a gallery, with a background picture and the gallery requests.
   */
  isCardAlbumSection?: boolean;
}

/**
 * The keys are names of AlbumDraft fields, so one value serves as busy marker, crop lookup and the
 * field that pick() fills. The background's 402 by 874 and its preview of 108 by 234 have nearly
 * the same ratio, about 0.46.
 */
const crops = { pendingAvatar: { width: 300, height: 300 }, pendingBackground: { width: 402, height: 874 } };

/** Creates, edits and deletes an album or a gallery. */
export const CreateAlbumModal = observer(function CreateAlbumModal(props: CreateAlbumModalProps) {
  const { album = null, isCardAlbumSection = false, onConfirm, onClose } = props;
  // The initialiser runs once, so another album prop in a later render does not reset what has
  // been typed.
  const [draft] = useState(() => new AlbumDraft(album, isCardAlbumSection));
  const [busyWith, setBusyWith] = useState<keyof typeof crops | 'save' | 'delete' | null>(null);
  // Runs at unmount, however the modal was left, so the draft can still tell the profile about a
  // half-finished save.
  useEffect(() => () => draft.close(), [draft]);
  const { kind, pendingAvatar, pendingBackground, shouldClearBackground } = draft;
  const verb = album ? 'Update' : 'Create';
  // A background marked for clearing leaves the preview at once, though the server is asked to
  // clear it only on saving.
  const storedBackground = shouldClearBackground ? null : album?.background;

  async function pick(picture: keyof typeof crops) {
    if (busyWith) return;
    setBusyWith(picture);
    // Done before the picker opens, so a stored background that was removed in the form shows
    // again, and stays if the picker fails.
    if (picture === 'pendingBackground') draft.change({ shouldClearBackground: false });
    try {
      draft.change({ [picture]: await pickImage(crops[picture]) });
    } catch (error) {
      // The draft keeps the picture it had before, and the busy state below ends in either case.
      ErrorService.HandleImagePickerError(error);
    }
    setBusyWith(null);
  }

  async function save() {
    // No check for a running task is needed first, because the confirm button is disabled during
    // one.
    setBusyWith('save');
    const saved = await draft.save();
    // A new album goes back to the caller. After an edit the shared model is up to date already,
    // so an empty result is enough. The busy state stays on after a success, which keeps the form
    // locked until the modal is gone.
    if (saved) onConfirm(album ? {} : { album: saved });
    else setBusyWith(null);
  }

  async function remove({ id }: AlbumModel) {
    if (busyWith) return;
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: `Delete ${kind}`,
      text: `Are you sure that you want to delete this ${kind}? This will remove all content from the ${kind} and cannot be undone.`,
    });
    // Busy starts after the confirmation, so declining leaves the form usable.
    if (!confirmed) return;
    setBusyWith('delete');
    // The caller learns of the deletion through isDeleting; the gallery modal closes itself on it.
    if (await draft.delete(id)) onConfirm({ isDeleting: true });
    else setBusyWith(null);
  }

  // The confirm button stays disabled until visibleText finds something in the name. A running
  // save shows as loading on the pictures too, whether or not they are new.
  return (
    <>
      <TextButtonBar
        header={`${verb} ${kind}`}
        onCancel={onClose}
        confirmText={verb}
        isDisabled={busyWith !== null || !visibleText(draft.name)}
        onConfirm={save}
      />
      <ScreenScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <View style={styles.name}>
          <KivoText type="heading5" bold>
            Name
          </KivoText>
          <KivoInput
            value={draft.name}
            placeholder="Name"
            clearButtonMode="never"
            autoFocus={!album}
            onChangeText={(name) => draft.change({ name })}
          />
        </View>
        <SwitchInput
          label="Private"
          labelType="heading5"
          labelBold
          description={`Only you can see this ${kind}`}
          isEnabled={draft.isPrivate}
          onToggle={({ value }) => draft.change({ isPrivate: value })}
          style={styles.switch}
        />
        <PictureButton
          label="Avatar"
          isLoading={busyWith === 'pendingAvatar' || busyWith === 'save'}
          onPress={() => pick('pendingAvatar')}
        >
          <AlbumAvatar
            album={album}
            size={108}
            pendingPath={pendingAvatar?.path}
            isCardAlbumSection={isCardAlbumSection}
          />
        </PictureButton>
        {isCardAlbumSection && (
          <PictureButton
            label="Background"
            isLoading={busyWith === 'pendingBackground' || busyWith === 'save'}
            onPress={() => pick('pendingBackground')}
            onRemove={
              pendingBackground || storedBackground
                ? () => draft.change({ shouldClearBackground: true, pendingBackground: null })
                : undefined
            }
          >
            <CardAlbumBackground
              cardAlbum={{ background: storedBackground }}
              pendingPath={pendingBackground?.path}
              width={108}
              height={234}
              style={styles.background}
            />
          </PictureButton>
        )}
        {album && (
          <TextButton
            text={`Delete ${kind}`}
            color="red"
            isLoading={busyWith === 'delete'}
            onPress={() => void remove(album)}
            style={styles.delete}
          />
        )}
      </ScreenScrollView>
    </>
  );
});

const styles = StyleSheet.create({
  form: { padding: StyleConstants.ScreenPadding, paddingBottom: 48, gap: 24 },
  name: { gap: 8 },
  switch: { paddingHorizontal: 0 },
  background: { borderRadius: StyleConstants.BorderRadius, overflow: 'hidden' },
  delete: { alignSelf: 'center' },
});
