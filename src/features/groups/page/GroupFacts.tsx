/*
 * Sums up a group in a few centred lines under its name. The access label or the join code shows
 * only to those who may invite, and the label takes the place of the code where there is one. The
 * karma line appears only when some is required, and the member count is there for everybody.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { GroupRecord } from '@/api/records/groups';
import { StringTools } from '@/core/tools/StringTools';
import { GroupName } from '@/features/groups/GroupName';
import { GroupTools } from '@/shared/groups/GroupTools';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/**
 * The value is nested in the outer text, so it runs on in the same line with a type of its own.
 */
function Fact({ label, value }: { label: string; value?: string }) {
  return (
    <KivoText color="secondary">
      {label}
      {StyleConstants.BulletSpaced}
      <KivoText type="heading5">{value}</KivoText>
    </KivoText>
  );
}

/** A group's name, what it takes to join it, and how many have. */
export const GroupFacts = observer(function GroupFacts({ group }: { group: GroupRecord }) {
  const { accessLabel, code, joinKarma, numMembers = 0 } = group;
  // Karma goes through a ternary because `joinKarma && ...` would leave a bare 0 for a group
  // without a threshold, and React Native accepts no number outside a text.
  return (
    <View style={styles.facts}>
      <GroupName group={group} type="heading3" numberOfLines={2} centered role="heading" />
      {GroupTools.CanInviteGroup({ group }) &&
        (accessLabel ? (
          <KivoText color="secondary">{accessLabel}</KivoText>
        ) : (
          <Fact label="Code" value={code} />
        ))}
      {joinKarma ? <Fact label="Karma" value={StringTools.GetNumberAbbreviation(joinKarma)} /> : null}
      <View style={styles.members}>
        <KivoText color="secondary">{StringTools.AddCommaToInteger(numMembers)}</KivoText>
        <Icon name="group" size={14} fill={ThemeStore.Colors.TextSecondary} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  facts: { alignSelf: 'stretch', alignItems: 'center', gap: 2 },
  members: { ...StyleConstants.Row, gap: 4 },
});
