/*
 * Builds one invitation and offers it in two ways: a press on the text copies it, and the buttons
 * below share it. Both use `message`, while the drawer itself shows the shorter `text`.
 */
import { StyleSheet, View } from 'react-native';
import type { GroupRecord } from '@/api/records/groups';
import { AppConfig } from '@/core/AppConfig';
import { ClipboardService } from '@/core/ClipboardService';
import { RoutingTools } from '@/navigation/links/RoutingTools';
import { RoutingTypes } from '@/navigation/links/RoutingTypes';
import { ExternalShareButtons } from '@/shared/sharing/ExternalShareButtons';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** The text that invites to a group, to copy or share with its link. */
export function GroupInviteModal({ group }: ModalProps & { group: GroupRecord }) {
  const { id, name, isPublic, code } = group;
  // The code is named only if the group is private and has one. A private 'Chess' with the code
  // 'k7' gives `Join "Chess" with code "k7" on Kivo!`, a public one just `Join "Chess" on Kivo!`.
  const text = isPublic || !code ? `Join "${name}" on Kivo!` : `Join "${name}" with code "${code}" on Kivo!`;
  const message = `${text} ${AppConfig.Url}${RoutingTools.GetPath({ type: RoutingTypes.Group, params: { id } })}`;
  return (
    <View style={styles.drawer}>
      <KivoText type="heading3" bold numberOfLines={3} role="heading">{`Invite to ${name}`}</KivoText>
      <KivoTouchable onPress={() => ClipboardService.Copy({ text: message })}>
        <KivoText type="heading4" color="primary" numberOfLines={null}>
          {text}
        </KivoText>
      </KivoTouchable>
      <ExternalShareButtons message={message} />
    </View>
  );
}

const styles = StyleSheet.create({ drawer: { padding: StyleConstants.ScreenPadding, gap: 16 } });
