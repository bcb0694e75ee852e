/*
 * Edits the rules of an existing group: default permissions, slowmode, karma thresholds and
 * general comments. It keeps no state of its own. Values come from the form's settings and each
 * change goes back through form.set, so nothing reaches the server until the form is submitted.
 */
import { observer } from 'mobx-react';
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { digitsOf } from '@/core/tools/digitsOf';
import { FormLabel } from '@/features/groups/FormLabel';
import { GroupPermissionEditor } from '@/features/groups/members/GroupPermissionEditor';
import { KivoInput } from '@/ui/inputs/KivoInput';
import { RangeInput } from '@/ui/inputs/RangeInput';
import { SwitchInput } from '@/ui/inputs/SwitchInput';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { GroupForm } from './GroupForm';

/**
 * The first entry is the key in the form's settings, which the inputs below both read and write. A
 * threshold of 0 shows as an empty input with the placeholder "0", while 25 shows as "25". What is
 * typed is reduced by digitsOf and stored as a number, and an emptied input becomes 0 again.
 */
const thresholds = [
  ['joinKarma', 'Join karma', 'Karma threshold required to join'],
  ['karma', 'Comment karma', 'Karma threshold required to comment'],
  ['replyKarma', 'Reply karma', 'Karma threshold required to reply'],
] as const;

/** Who may join a group and write in it, and how often. */
export const GroupRules = observer(function GroupRules({ form }: { form: GroupForm }) {
  // Read within the observer: set replaces this object, and that is what draws the new values.
  const { settings } = form;
  return (
    <>
      <FormLabel text="Default permissions" detail="Permissions that members start out with" />
      <GroupPermissionEditor
        defaultPermissions={settings.defaultPermissions}
        onChange={(defaultPermissions) => form.set({ defaultPermissions })}
      />
      <FormLabel text="Slowmode" detail="Chat slowmode in seconds" />
      <RangeInput
        aria-label="Slowmode"
        min={0}
        max={120}
        increment={5}
        defaultValue={settings.slowmode}
        label="seconds"
        labelType="label"
        onChange={(slowmode) => form.set({ slowmode })}
        style={styles.input}
      />
      {thresholds.map(([key, label, detail]) => (
        <Fragment key={key}>
          <FormLabel text={label} detail={detail} />
          <KivoInput
            aria-label={label}
            placeholder="0"
            keyboardType="number-pad"
            disableAutoCorrect
            value={settings[key] ? String(settings[key]) : ''}
            onChangeText={(typed) => form.set({ [key]: Number(digitsOf(typed)) })}
            style={styles.input}
          />
        </Fragment>
      ))}
      <SwitchInput
        label="General comments"
        labelType="heading5"
        labelBold
        description="Allow sending of general group comments"
        isEnabled={settings.hasComments}
        onToggle={({ value }) => form.set({ hasComments: value })}
        style={styles.switch}
      />
    </>
  );
});

const styles = StyleSheet.create({
  input: { marginHorizontal: StyleConstants.ScreenPadding },
  switch: { marginTop: 20, marginBottom: 12 },
});
