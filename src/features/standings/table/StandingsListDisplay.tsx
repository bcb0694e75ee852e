/*
 * Holds the chosen division of one conference and passes it to the list, with the selector above
 * it when `info` asks for one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StandingsInfo } from '@/api/records/standings';
import { clipped } from '@/platform/views/clipped';
import { StandingsDivisionSelector } from './StandingsDivisionSelector';
import { StandingsList, type StandingsListProps } from './StandingsList';

interface StandingsListDisplayProps extends Omit<StandingsListProps, 'division'> {
  info: StandingsInfo;
  defaultDivision?: string;
}

/** The table of one conference and season: key it by them. */
export function StandingsListDisplay({ info, defaultDivision, ...list }: StandingsListDisplayProps) {
  // A conference without an entry gives no divisions, which leaves `division` undefined and the
  // selector empty.
  const divisions = info.divisionConferenceMap?.[String(list.conference)] ?? [];
  // The default counts only if this conference has it: with East and West, a default of North
  // starts at East.
  const [division, setDivision] = useState(
    divisions.find((each) => each === defaultDivision) ?? divisions.at(0),
  );
  // The division as key remounts the list, so each choice starts with its own fetch and scroll.
  return (
    <View style={styles.table}>
      {info.showDivisions && (
        <StandingsDivisionSelector divisions={divisions} division={division} onChange={setDivision} />
      )}
      <StandingsList key={division} {...list} division={division} />
    </View>
  );
}

const styles = StyleSheet.create({ table: { flex: 1, ...clipped } });
