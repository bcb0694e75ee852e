/*
 * Stacks the verified line, the bio and the joining date under an "About" header, each left out
 * when the user record has nothing for it. It fetches nothing. Being wrapped in memo and not in
 * observer, it redraws when a prop changes identity.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { editBio } from '@/features/profile/editing/editBio';
import type { SectionProps } from '@/features/profile/sections/SectionProps';
import { UserSectionHeader } from '@/features/profile/sections/UserSectionHeader';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { AdditionalInfoTools } from '@/shared/entities/AdditionalInfoTools';
import { Content } from '@/shared/richText/Content';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { joinedLine } from './joinedLine';
import { UserAboutVerifiedDisplay } from './UserAboutVerifiedDisplay';

/** Who a member is, in a few lines. */
export const UserAboutSection = memo(function UserAboutSection({
  user,
  skinId,
  isConfigurable,
}: SectionProps) {
  const { additionalInfo, createdAt } = user;
  // An empty bio counts as a missing one: on the own profile a button to add one takes its place,
  // and on others nothing does.
  const bio = additionalInfo?.bio;
  // Without options the falsy result itself is passed as onViewMore, and the header then draws no
  // "Socials" button.
  const openLinks =
    AdditionalInfoTools.GetOptions(additionalInfo) && (() => ModalStore.Modals.UserInfo({ user }));
  return (
    <View>
      <UserSectionHeader header="About" viewMoreText="Socials" onViewMore={openLinks} />
      <View style={styles.lines}>
        {user.player || user.aboutVerifiedDisplay ? <UserAboutVerifiedDisplay user={user} /> : null}
        {bio ? <Content content={bio} type="bigBody" numberOfLines={15} /> : null}
        {!bio && isConfigurable && (
          <TextButton
            text="Add a bio"
            onPress={() => void editBio({ skinId, maxLength: 512 })}
            style={styles.add}
          />
        )}
        {createdAt ? (
          <KivoText type="label" color="secondary">
            {joinedLine(createdAt)}
          </KivoText>
        ) : null}
      </View>
    </View>
  );
});

/**
 * The lines bring their own side padding, because the section reaches from edge to edge and the
 * header pads only itself.
 */
const styles = StyleSheet.create({
  lines: { gap: 8, paddingHorizontal: StyleConstants.ScreenPadding },
  add: { alignSelf: 'flex-start' },
});
