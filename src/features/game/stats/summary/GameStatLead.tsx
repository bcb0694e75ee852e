/*
 * Shows a team with its lead and when it was, for both the biggest leads and the runs.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { TeamRecord } from '@/api/records/stats';
import { TeamImage } from '@/ui/images/TeamImage';
import { Feat } from './Feat';

interface GameStatLeadProps {
  team?: TeamRecord | null;
  lead?: number | string | null;
  /** When it was. */
  display?: string | null;
  style?: StyleProp<ViewStyle>;
}

/**
 * A lead of 0 or a missing one reads "None", whereas the text "0-0" is not empty and stays as it
 * is.
 */
export const GameStatLead = memo(function GameStatLead({ team, lead, display, style }: GameStatLeadProps) {
  return (
    <Feat
      image={<TeamImage team={team} size={32} />}
      name={team?.name}
      figure={lead || 'None'}
      detail={display && `at ${display}`}
      style={style}
    />
  );
});
