import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Season } from '@/api/records/common';
import type { PassShopItem } from '@/api/records/passes';
import type { IconName } from '@/constants/IconName';
import { Navigation } from '@/navigation/Navigation';
import { UserPassEntityAvatar } from '@/shared/cards/UserPassEntityAvatar';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface PassCollectionShopEntityProps {
  item: PassShopItem;
  /** Without it the pass's page picks its own. */
  season?: Season;
}

function iconOf({ type }: PassShopItem): IconName {
  if (type === 'earnings') return 'virtualCurrency';
  return type === 'userpasses' ? 'kivo' : 'cards';
}

function open({ item: { id, type, sport, entityType }, season }: PassCollectionShopEntityProps) {
  if (type === 'userpasses') Navigation.UserPassViewer.Push({ userPassId: id });
  else Navigation.UserPassEntity.Push({ entityId: id, sport, entityType, season });
}

/** A row of the pass shop: a player, a team, or somebody's pass. */
export const PassCollectionShopEntity = memo(function PassCollectionShopEntity(
  props: PassCollectionShopEntityProps,
) {
  const { item } = props;
  return (
    <KivoTouchable hitSlop={null} onPress={() => open(props)} style={styles.row}>
      <View style={styles.card}>
        <KivoImage source={item.cardBgSource} {...CardSize} resizeMode="cover" style={styles.background} />
        <UserPassEntityAvatar entityType={item.entityType} entity={item.entity} size={28} />
      </View>
      <View style={styles.names}>
        <KivoText type="heading4" bold>
          {item.label}
        </KivoText>
        {item.subLabel ? (
          <KivoText type="label" color="secondary">
            {item.subLabel}
          </KivoText>
        ) : null}
      </View>
      <View style={styles.figures}>
        <View style={styles.value}>
          <Icon name={iconOf(item)} size={14} />
          <KivoText type="heading4" bold>
            {item.value}
          </KivoText>
        </View>
        {item.subValue ? (
          <VirtualCurrencyAmountDisplay
            amountDisplay={item.subValue}
            type="timestamp"
            color="secondary"
            size={9}
          />
        ) : null}
      </View>
    </KivoTouchable>
  );
});

const CardSize = { width: 34, height: 45 };
const { Row, ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  row: { ...Row, height: 53, gap: 10, paddingHorizontal: ScreenPadding },
  card: { ...CardSize, alignItems: 'center', justifyContent: 'center', borderRadius: 4, overflow: 'hidden' },
  background: { position: 'absolute' },
  names: { flex: 1 },
  figures: { alignItems: 'flex-end' },
  value: { ...Row, gap: 4 },
});
