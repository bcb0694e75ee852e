import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { UserPassRecord } from '@/api/records/passes';
import { serverIcon } from '@/constants/IconName';
import { AuthStore } from '@/core/accounts/AuthStore';
import { CardText } from '@/shared/cards/face/CardText';
import { cardStyles } from '@/shared/cards/face/cardStyles';
import { Icon } from '@/ui/icons/Icon';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Timestamp } from '@/ui/text/Timestamp';
import { DefaultColors } from '@/ui/theme/ColorPalettes';

interface PassOwnerRowProps {
  pass: UserPassRecord;
  hideUser?: boolean;
}

/** The server leaves the user out of their own passes. */
const ownerOf = ({ user, userId }: UserPassRecord) =>
  user ?? (userId && userId === AuthStore.UserId ? AuthStore.Info : null);

/** Whose pass it is, and its main figure; without an owner the figure stands alone, larger. */
export const PassOwnerRow = observer(function PassOwnerRow({ pass, hideUser }: PassOwnerRowProps) {
  const owner = hideUser ? null : ownerOf(pass);
  return (
    <View style={[cardStyles.row, styles.row]}>
      {owner && (
        <>
          <UserAvatar user={owner} size={16} />
          <CardText bold style={[cardStyles.wide, styles.name]}>
            {owner.userName}
          </CardText>
        </>
      )}
      {pass.dayLabel ? (
        <Timestamp timestamp={pass.createdAt} shorthand type="fine" color="white" style={styles.age} />
      ) : null}
      {pass.primaryIcon ? (
        <Icon name={serverIcon(pass.primaryIcon)} size={owner ? 10 : 12} fill={DefaultColors.White} />
      ) : null}
      <CardText type={owner ? 'timestamp' : 'default'} bold>
        {pass.primaryDisplay}
      </CardText>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { justifyContent: 'center', height: 20 },
  name: { marginLeft: 2 },
  age: { marginRight: 3 },
});
