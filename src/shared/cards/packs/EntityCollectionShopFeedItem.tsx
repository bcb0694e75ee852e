import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ShopFeedItem } from '@/api/records/cards';
import type { UserRecord } from '@/api/records/users';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { KivoText } from '@/ui/text/KivoText';
import { Timestamp } from '@/ui/text/Timestamp';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { MiniCard } from './MiniCard';

function open({ type, packId, userId, user, tradeId }: ShopFeedItem) {
  const { Modals } = ModalStore;
  if (type === 'mintpack' && packId && userId)
    void Modals.PackCardsViewer({ packId, userId, userName: user?.userName });
  if (type === 'trade' && tradeId) void Modals.UserCardTrade({ tradeId });
}

const renderUser = (user?: UserRecord) => (
  <>
    <UserAvatar user={user} size={20} style={styles.avatar} />
    <KivoText type="label" bold style={styles.name}>
      {user?.userName}
    </KivoText>
  </>
);

/** The cards have no ids here, and never change their order. */
const renderCards = (cards: ShopFeedItem['cards']) =>
  cards?.map(({ bgSource, player, team }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: see above.
    <MiniCard key={index} bgSource={bgSource}>
      {player ? (
        <PlayerImage player={player} team={team} size={20} />
      ) : (
        team && <TeamImage team={team} size={20} />
      )}
    </MiniCard>
  ));

/** A pack that somebody has opened, or a trade between two people. */
export const EntityCollectionShopFeedItem = memo(function EntityCollectionShopFeedItem(props: {
  item: ShopFeedItem;
}) {
  const { item } = props;
  const { secondaryTextColor } = useContext(ThemeContext);

  const renderSide = (side: ShopFeedItem['to']) => (
    <>
      {renderCards(side?.cards)}
      {side?.boosters?.map(({ bgSource }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: as for the cards.
        <MiniCard key={index} bgSource={bgSource}>
          <Icon name="rocket" size={14} fill={secondaryTextColor} />
        </MiniCard>
      ))}
    </>
  );

  return (
    <KivoTouchable hitSlop={null} onPress={() => open(item)} style={styles.row}>
      <View style={styles.line}>
        {renderUser(item.user ?? item.to?.user)}
        {item.from && <KivoText type="label">and</KivoText>}
        {item.from && renderUser(item.from.user)}
        {item.display ? (
          <KivoText type="label" style={styles.text}>
            {item.display}
          </KivoText>
        ) : null}
        <Timestamp timestamp={item.createdAt} type="label" shorthand />
      </View>
      <View style={[styles.line, styles.cards]}>
        {item.type === 'mintpack' && renderCards(item.cards)}
        {item.type === 'trade' && (
          <>
            {renderSide(item.to)}
            <Icon name="arrowLeftRight" size={14} fill={secondaryTextColor} />
            {renderSide(item.from)}
          </>
        )}
      </View>
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  row: { gap: 4, paddingVertical: 8, paddingHorizontal: StyleConstants.ScreenPadding },
  line: { ...StyleConstants.Row, gap: 4 },
  avatar: { marginRight: 6 },
  // The display text alone gives way: shrinking would also cut a short name beside a long one.
  name: { maxWidth: '30%' },
  text: { flexShrink: 1 },
  cards: { marginLeft: 30, overflow: 'hidden' },
});
