import type { StyleProp, ViewStyle } from 'react-native';
import { ActivityEntities } from '@/constants/SharedConstants';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import type { PassKind } from './PassKind';

async function search({ sport, entityType }: PassKind) {
  const { Modals } = ModalStore;
  if (entityType === ActivityEntities.Team) return (await Modals.TeamSearch({ sport })).team;
  if (entityType === ActivityEntities.Player)
    return (await Modals.PlayerSearch({ sport, includeNoOneOption: false })).player;
}

/** Leads by a search to the page on which a pass can be got. */
export function PassCollectionShopBuyButton({ style, ...kind }: PassKind & { style?: StyleProp<ViewStyle> }) {
  async function findPass() {
    const entity = await search(kind);
    if (entity) Navigation.UserPassEntity.Push({ ...kind, entityId: entity.id });
  }
  return <PrimaryButton text="Get card" size="sm" onPress={() => void findPass()} style={style} />;
}
