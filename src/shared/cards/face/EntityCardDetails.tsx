/*
 * Builds a card's bottom line from an info label, ability icons, an age, an owner's name and a
 * serial. Most of these are optional, so the separators depend on which neighbours are present.
 */
import { View } from 'react-native';
import type { EntityCard } from '@/api/records/cards';
import type { UserRecord } from '@/api/records/users';
import { serverIcon } from '@/constants/IconName';
import { Icon } from '@/ui/icons/Icon';
import { Timestamp } from '@/ui/text/Timestamp';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { CardText } from './CardText';
import { cardStyles } from './cardStyles';

interface EntityCardDetailsProps {
  card: EntityCard;
  user?: UserRecord | null;
  hideSerial?: boolean;
  /**
   * When false, it hides the abilities and the age, and with them the bullet that would follow the
   * age.
   */
  isMinted?: boolean;
}

const bullet = <CardText type="fine">{StyleConstants.Bullet}</CardText>;

/** The foot of a card: its age, its owner and its serial number. */
export function EntityCardDetails({ card, user, hideSerial, isMinted = true }: EntityCardDetailsProps) {
  // The card's own user wins as a whole: if it lacks a name, the name of the other user is not
  // tried.
  const userName = (card.user ?? user)?.userName;
  const serial = hideSerial ? null : card.entityLabel;
  // A minted card with a name and a serial reads age, bullet, name, bullet, serial. Without the
  // name, one bullet remains between age and serial. Unminted, the line has no bullet before the
  // name.
  return (
    <View style={cardStyles.footer}>
      <CardText type="fine" bold style={cardStyles.info}>
        {card.infoLabel}
      </CardText>
      {isMinted && (
        <>
          {card.abilities?.map(({ icon }) => (
            <Icon key={icon} name={serverIcon(icon)} size={9} fill={DefaultColors.White} />
          ))}
          <Timestamp timestamp={card.createdAt} shorthand type="fine" color="white" />
          {userName || serial ? bullet : null}
        </>
      )}
      {userName ? (
        <CardText type="fine" style={cardStyles.yielding}>
          {userName}
        </CardText>
      ) : null}
      {userName && serial ? bullet : null}
      {serial ? (
        <CardText type="fine" bold>
          {serial}
        </CardText>
      ) : null}
    </View>
  );
}
