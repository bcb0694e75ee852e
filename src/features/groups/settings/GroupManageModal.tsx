/*
 * Draws the form for a new or an existing group around one GroupForm, which holds what is typed
 * and does the sending. Inputs write to the form through set, and the observer draws the new
 * settings. An existing group also gets its rules and the menu of further actions, a new one an
 * avatar to pick. Both submitting and the menu answer through onConfirm.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GroupRecord } from '@/api/records/groups';
import { WindowStore } from '@/core/stores/WindowStore';
import { EditableGroupAvatar } from '@/features/groups/EditableGroupAvatar';
import { FormLabel } from '@/features/groups/FormLabel';
import { toCode } from '@/features/groups/toCode';
import { FormScrollView } from '@/ui/inputs/FormScrollView';
import { KivoInput } from '@/ui/inputs/KivoInput';
import { SwitchInput } from '@/ui/inputs/SwitchInput';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { GroupForm, type Submitted } from './GroupForm';
import { GroupManageMenu, type MenuOutcome } from './GroupManageMenu';
import { GroupRules } from './GroupRules';

/**
 * The answer is either what was submitted or what the menu did: an empty object after an update,
 * the new id with name and code after a creation, or for example isDeleted after a deletion.
 */
interface GroupManageModalProps extends ModalProps<Submitted & MenuOutcome> {
  /** Without it, a new one. */
  group?: GroupRecord;
}

const field = { clearButtonMode: 'never', disableAutoCorrect: true } as const;

/** Creates a group, or changes one. */
export const GroupManageModal = observer(function GroupManageModal(props: GroupManageModalProps) {
  const { group, onConfirm, onCancel } = props;
  // Made once per mount. A later group prop does not refill the form, so typed text survives a
  // redraw, and another group needs another mount.
  const [form] = useState(() => new GroupForm(group));
  // The code outlives a switch to public: its input goes away, but the text stays in the settings,
  // is sent with them, and is back when the switch is turned off.
  const { name, code, isPublic } = form.settings;

  const submit = async () => {
    const submitted = await form.submit();
    // On null the modal stays as it is, with the input kept for another try. The empty object of
    // an update is truthy and so counts as success.
    if (submitted) onConfirm(submitted);
  };

  return (
    <View style={styles.sheet}>
      <TextButtonBar
        header={group ? 'Update group' : 'Create group'}
        confirmText={group ? 'Update' : 'Create'}
        isDisabled={form.isDisabled || form.isLoading}
        onConfirm={submit}
        onCancel={onCancel}
      />
      <FormScrollView
        keyboardShouldPersistTaps="always"
        keyboardDismissMode="on-drag"
        contentContainerStyle={{ paddingBottom: WindowStore.insets.bottom + 24 }}
      >
        <FormLabel text="Name" />
        <KivoInput
          {...field}
          placeholder="Name"
          autoFocus={!group}
          value={name}
          onChangeText={(typed) => form.set({ name: typed })}
          style={styles.input}
        />
        <SwitchInput
          label="Public"
          labelType="heading5"
          labelBold
          description="Anyone can join without a code"
          isEnabled={isPublic}
          onToggle={({ value }) => form.set({ isPublic: value })}
          style={styles.switch}
        />
        {!isPublic && (
          <>
            <FormLabel text="Code" />
            <KivoInput
              {...field}
              placeholder="Code"
              value={code}
              onChangeText={(typed) => form.set({ code: toCode(typed) })}
              style={styles.input}
            />
          </>
        )}
        {group ? (
          <>
            <GroupRules form={form} />
            <GroupManageMenu group={group} onDelete={() => form.delete(group.id)} onDone={onConfirm} />
          </>
        ) : (
          <>
            <FormLabel text="Avatar" />
            <View style={[styles.input, StyleConstants.Row]}>
              <EditableGroupAvatar
                name={name}
                pendingPath={form.pendingAvatar?.path}
                size={108}
                isLoading={form.isLoading}
                onPress={form.pickAvatar}
              />
            </View>
          </>
        )}
      </FormScrollView>
    </View>
  );
});

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  input: { marginHorizontal: StyleConstants.ScreenPadding },
  switch: { marginTop: 20 },
});
