import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import type { Id, MediaSource } from './common';

export interface NotificationCategory {
  id: SportTypes;
  label: string;
  breakouts?: NotificationBreakout[];
}

export interface NotificationBreakout {
  id: ActivityEntities;
  label: string;
}

/** What the settings of one entity hang on. */
export interface NotificationTarget {
  category: SportTypes;
  breakout?: ActivityEntities | null;
  entityId: Id;
}

/** What the user is told of one entity. */
export interface NotificationSetting {
  id?: Id;
  sport: SportTypes;
  entityType: ActivityEntities;
  entityId: Id;
  label?: string;
  subLabel?: string;
  avatarSource?: MediaSource;
  /** Present when the list shows the switches themselves and not a row that leads to them. */
  categories?: NotificationOptionGroup[];
  /** One bit set for each switch column, under the column's `param`. */
  [param: string]: unknown;
}

export interface NotificationSettingInfo {
  categories: NotificationOptionGroup[];
  setting?: NotificationSetting;
  customInfo?: CustomNotificationInfo;
  /** Asking has created the setting. */
  isCreate?: boolean;
  errorMessage?: string;
}

export interface NotificationOptionGroup {
  category: string;
  params: NotificationParam[];
  options: { value: number; label: string; description?: string }[];
}

export interface NotificationParam {
  param: string;
  label: string;
  priority: number;
}

export interface CustomNotificationInfo {
  customSettingsEnabled: boolean;
  settings: CustomNotificationSetting[];
  maxSettings?: number;
}

/** A rule of the user's own for when to be told of an entity. */
export interface CustomNotificationSetting {
  id: Id;
  label: string;
  details?: string;
  type: string;
  /** None means all of them. */
  tagIds?: Id[];
  thresholds?: NotificationThresholdValues;
}

/** By the threshold's key; null keeps its default behaviour. */
export type NotificationThresholdValues = Record<string, number | null>;

export interface CustomNotificationOption {
  type: string;
  label: string;
  thresholds?: NotificationThreshold[];
  tags?: { id: Id; hashTag: string }[];
}

export interface NotificationThreshold {
  value: string;
  label: string;
  pluralLabel?: string;
  defaultLabel: string;
  defaultValue?: number;
  min: number;
  max: number;
  increment?: number;
}
