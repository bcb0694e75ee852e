/*
 * Lays out the rows for how a pass looks and how it can be put up for auction, each wired to a
 * method of the editor. It keeps no state: it reads pass and info from the editor and redraws when
 * they are replaced, so rows that depend on an info flag can come and go after a renewal. The
 * wording for the entity comes from passWordsOf.
 */
import { observer } from 'mobx-react';
import type { PassInfo } from '@/api/records/passes';
import { AllEmojis } from '@/constants/Emojis';
import { ActivityEntities, CardMarketplaceListingTypes } from '@/constants/SharedConstants';
import { StringTools } from '@/core/tools/StringTools';
import { Navigation } from '@/navigation/Navigation';
import { SwitchInput } from '@/ui/inputs/SwitchInput';
import { PassAvatarControl } from './PassAvatarControl';
import type { PassEditor } from './PassEditor';
import { passWordsOf } from './passWordsOf';
import { SettingRow } from './SettingRow';

const { UserPassFull, UserPassSerial } = CardMarketplaceListingTypes;

/**
 * Only a player has a notification page of its own here, opened with its id and with the label as
 * header. For any other entity type the general page opens for the sport, with the same player
 * breakout and no entity id.
 */
function openNotifications({ sport: category, entityType, entityId, label }: PassInfo) {
  const breakout = ActivityEntities.Player;
  if (entityType !== breakout) return Navigation.Notifications.Push({ category, breakout });
  return Navigation.NotificationEntity.Push({ category, breakout, entityId, header: label });
}

/** How a pass shows, and the ways to auction it. */
export const PassSettingRows = observer(function PassSettingRows({ editor }: { editor: PassEditor }) {
  const { pass, info } = editor;
  const words = passWordsOf(info);
  const { entity } = words;
  // A private pass shows this switch as off and disabled, whatever is stored. With
  // commentAvatarEnabled true and isPrivate true the result is false, so the custom avatar row
  // appears. The stored value is not touched, so turning Private off shows the switch on again.
  const commentsWithEntityAvatar = Boolean(pass.commentAvatarEnabled && !pass.isPrivate);

  // The switches name only their field, and the editor works out the new value from its own pass.
  // That matters for the comment avatar, whose shown state can differ from the stored one. The two
  // picture controls get separate functions, so a spinner shows only on the picture that is
  // changing. Full and serial auctions have separate flags, so either row can appear without the
  // other.
  return (
    <>
      <SettingRow title={`${StringTools.Capitalize(entity)} avatar`} description={words.avatar}>
        <PassAvatarControl
          avatar={pass.entityAvatar}
          emojiId={AllEmojis.Disguise}
          change={editor.entityAvatar}
        />
      </SettingRow>
      <SettingRow
        title="Nickname"
        description={words.nickname}
        buttonText="Set"
        onPress={editor.changeNickname}
      />
      {info.canCustomize && (
        <SettingRow
          title="Background"
          description="Shows as the background of the card"
          buttonText="Set"
          onPress={editor.changeBackground}
        />
      )}
      <SettingRow
        title="Notifications"
        description={words.notifications}
        buttonText="Add"
        onPress={() => openNotifications(info)}
      />
      <SwitchInput
        label="Private"
        description="Only you can see the avatar/nickname"
        isEnabled={pass.isPrivate}
        onToggle={() => void editor.toggle('isPrivate')}
      />
      <SwitchInput
        label="Comment avatar"
        description={`Use ${entity} avatar for your comments`}
        isEnabled={commentsWithEntityAvatar}
        isDisabled={pass.isPrivate}
        onToggle={() => void editor.toggle('commentAvatarEnabled')}
      />
      {!commentsWithEntityAvatar && (
        <SettingRow
          title="Custom avatar"
          description={`Shows as your avatar for ${entity} comments, instead of the ${entity} avatar above. Always public.`}
        >
          <PassAvatarControl
            avatar={pass.userAvatar}
            emojiId={AllEmojis.FramedPicture}
            change={editor.commentAvatar}
          />
        </SettingRow>
      )}
      {info.canListFull && (
        <SettingRow
          title="Full auction"
          description="List all play and performance cards for auction"
          buttonText="List"
          onPress={() => editor.list(UserPassFull)}
        />
      )}
      {info.canList && (
        <SettingRow
          title="Serial auction"
          description="List this serial number for auction"
          buttonText="List"
          onPress={() => editor.list(UserPassSerial)}
        />
      )}
    </>
  );
});
