import type { StyleProp, ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { standInComponent } from '@/core/standIns';

interface GroupExploreContentProps {
  sport?: SportTypes | null;
  entityId?: Id;
  entityType?: ActivityEntities;
  type?: 'commentUpsell';
  onGroupJoined?: (groupId: Id) => void;
  onGroupCreated?: (groupId: Id) => void;
  style?: StyleProp<ViewStyle>;
}

/** Groups to join, and the way to create one. */
export const GroupExploreContent = standInComponent<GroupExploreContentProps>('GroupExploreContent');
