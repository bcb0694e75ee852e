/*
 * Filters the plays by a chosen period and draws them under a toggle, with that period's earned
 * value beside it. Two pieces of state decide which rows exist: the period picks the plays, then
 * the cap cuts them to the first batch. The marker at the end of the list lifts the cap.
 * Everything else is derived again on each render.
 */
import { observer } from 'mobx-react';
import { useContext, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PeriodRating } from '@/api/records/boxScores';
import type { PlayRecord } from '@/api/records/content';
import type { SportTypes } from '@/constants/SharedConstants';
import { Icon } from '@/ui/icons/Icon';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { PageEnd } from '@/ui/lists/PageEnd';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { RatedPlay } from './RatedPlay';

interface RatedPlaysProps {
  plays: readonly PlayRecord[];
  /**
   * Supplies the toggle's tabs in the given order. When it is empty, the toggle is not drawn and
   * the plays of the whole game are listed.
   */
  periodInfos: readonly PeriodRating[];
  sport: SportTypes;
}

/** So many rows are built until their end comes near: the sheet is to slide in smoothly. */
const FirstRows = 20;

/** The choice of a period, what was earned in it, and by which plays. */
export const RatedPlays = observer(function RatedPlays({ plays, periodInfos, sport }: RatedPlaysProps) {
  const { secondaryTextColor } = useContext(ThemeContext);
  const scrollView = useRef<ScreenScrollView>(null);
  // The initial value is used on mount alone: later periodInfos don't move the selection. The
  // component should therefore be mounted once the data is there.
  const [period, setPeriod] = useState<number | undefined>(periodInfos[0]?.period);
  // Goes from true to false once and isn't set back, so a period chosen afterwards is built in
  // full.
  const [isCapped, setIsCapped] = useState(true);

  const periodInfo = periodInfos.find((each) => each.period === period);
  // The loose comparison matters: undefined means no period and keeps all plays, while a period
  // numbered 0 would still filter.
  const ofPeriod = period == null ? plays : plays.filter((play) => play.period === period);
  // Filter first, then cut. With 25 plays in the chosen period and 30 in all, 20 rows appear at
  // first and 25 after the end is reached; cutting first could hide plays of a later period.
  const shown = isCapped ? ofPeriod.slice(0, FirstRows) : ofPeriod;

  // The scroll view stays mounted across periods and would otherwise keep the offset of the
  // previous list, so it is sent back to the top.
  const choosePeriod = (chosen: number) => {
    setPeriod(chosen);
    scrollView.current?.scrollToTop();
  };

  return (
    <>
      {periodInfos.length > 0 && (
        <View style={styles.periods}>
          <View style={[styles.toggle, ThemeStore.ItemBorderedStyle]}>
            <PillToggle
              tabs={periodInfos.map((each) => ({ id: each.period, label: each.primaryLabel }))}
              value={period}
              onChange={choosePeriod}
            />
          </View>
          {periodInfo?.displayValue ? (
            <View style={[styles.earned, ThemeStore.ItemBorderedStyle]}>
              <Icon name="kivo" size={12} fill={secondaryTextColor} />
              <KivoText type="heading4" bold color="secondary">
                {periodInfo.displayValue}
              </KivoText>
              <KivoText type="label" color="secondary">
                {periodInfo.primaryLabel}
              </KivoText>
            </View>
          ) : null}
        </View>
      )}
      <ScreenScrollView ref={scrollView} testID="rated-plays" contentContainerStyle={styles.plays}>
        {shown.map((play) => (
          <RatedPlay key={play.id} play={play} sport={sport} />
        ))}
        {shown.length === 0 && (
          <KivoText color="secondary" centered numberOfLines={null} style={styles.none}>
            {`No plays for ${periodInfo?.primaryLabel ?? 'this game'}`}
          </KivoText>
        )}
        {isCapped && <PageEnd onReached={() => setIsCapped(false)} />}
      </ScreenScrollView>
    </>
  );
});

const { Row, ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  periods: { flexDirection: 'row' },
  toggle: { flex: 1 },
  earned: { ...Row, gap: 4, paddingHorizontal: ScreenPadding, borderLeftWidth: 1 },
  plays: { paddingBottom: 48 },
  none: { padding: ScreenPadding },
});
