import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** How long a changed text rolls, in milliseconds. */
export const RollMs = 320;

export interface RollProps {
  /** Goes, in place of coming. */
  isLeaving?: boolean;
  isFalling: boolean;
  /** The height of the text's line. */
  distance: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

interface Change {
  from: string;
  to: string;
}

/** A part of a text, and what stood in its place before. Both are the same where nothing changed. */
export interface RollingPiece extends Change {
  place: number;
}

/** Words and numbers in turn: "3rd & 7" is "", "3", "rd & ", "7", "". Plain blanks would be lost at their ends. */
const splitNumbers = (text: string) => text.replaceAll(' ', '\u00A0').split(/(\d+)/);
const isNumber = (_part: string, index: number) => index % 2 === 1;

/** A number that grows or shrinks by a digit does so at its end: what stands before it stays in place. */
function splitDigits(from: string, to: string): Change[] {
  const length = Math.max(from.length, to.length);
  return Array.from({ length }, (_, index) => ({ from: from[index] ?? '', to: to[index] ?? '' }));
}

function joinUnchanged(changes: readonly Change[]): Change[] {
  const joined: Change[] = [];
  for (const change of changes) {
    const last = joined.at(-1);
    if (last && last.from === last.to && change.from === change.to) {
      last.from += change.from;
      last.to += change.to;
    } else joined.push({ ...change });
  }
  return joined.filter(({ from, to }) => from || to);
}

/** What rolls when a text changes: single digits while the words around them stay, else the whole text. */
export function getRollingPieces(from: string, to: string): RollingPiece[] {
  const before = splitNumbers(from);
  const after = splitNumbers(to);
  if (before.length !== after.length || after.length === 1) return [{ from, to, place: 0 }];
  const changes = after.flatMap((part, index) =>
    isNumber(part, index) ? splitDigits(before[index], part) : [{ from: before[index], to: part }],
  );
  return joinUnchanged(changes).map((change, place) => ({ ...change, place }));
}

/** Whether the first number that changed went down, as on a clock that runs out. */
export function getIsFalling(from: string, to: string): boolean {
  const [before, after] = [from, to].map((text) =>
    splitNumbers(text.replace(/,(?=\d{3})/g, '')).filter(isNumber),
  );
  const changed = after.findIndex((number, index) => number !== before[index]);
  return Number(after[changed]) < Number(before[changed]);
}
