/*
 * Draws the controls for a draft and passes each finished line to its owner. The draft lives as
 * long as the component and holds all choices; the inputs call its methods, and the observer
 * renders anew from what they change. Until a subject is picked only the picker shows. Slider and
 * splits are tied to the draft by their keys: the slider starts over for a new stat or subject,
 * the splits also for a new value.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { StatTrackerEditorInfo, TrackedStat } from '@/api/records/stats';
import type { SportTypes } from '@/constants/SharedConstants';
import { isSameId } from '@/core/tools/isSameId';
import { MediaTools } from '@/core/tools/MediaTools';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { RangeInput } from '@/ui/inputs/RangeInput';
import { SelectOption } from '@/ui/inputs/SelectOption';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { EntityPicker } from './EntityPicker';
import { HalfPoint, LineDraft } from './LineDraft';
import { StatTrackerSplits } from './StatTrackerSplits';

interface StatsTrackerStatControlProps {
  /** Read once. */
  info: StatTrackerEditorInfo;
  sport: SportTypes;
  onAdd: (line: TrackedStat) => void;
  style?: StyleProp<ViewStyle>;
}

/** Puts together one line of a tracker after the other. */
export const StatsTrackerStatControl = observer(function StatsTrackerStatControl(
  props: StatsTrackerStatControlProps,
) {
  const { info, sport, onAdd, style } = props;
  // Made on the first render only, so info that arrives later has no effect on it.
  const [draft] = useState(() => new LineDraft(info));
  // Returns the cancel function as the cleanup, so that no slide lands after the control is gone.
  useEffect(() => draft.Slide.cancel, [draft]);
  const { subject, selectedStatInfo: stat, range, game, entityType, statTypeValue } = draft;

  const addButton = (side: 'over' | 'under', label: string) => (
    <PrimaryButton
      text={`Add ${label}`}
      textType="flair"
      isDisabled={draft.isDisabled}
      onPress={() => {
        // Finish may still give null, and then nothing is added. After a line with a team the
        // button is disabled again until a team is chosen.
        const line = draft.Finish(side);
        if (line) onAdd(line);
      }}
      style={styles.add}
    />
  );

  // Gives nothing when the draft has no game. The number beside the team follows the slider only
  // after its pause, since it is read from the stored value.
  const teamOption = (side: 'home' | 'away') => {
    const team = game?.[`${side}Team`];
    return (
      team && (
        <SelectOption
          label={team.key}
          secondaryLabel={draft.SpreadOf(side)}
          imageSource={MediaTools.GetTeamImagePath({ avatar: team.avatar, dimension: 24 })}
          isSelected={isSameId(team.id, draft.statOptionTeamId)}
          isFirst={side === 'away'}
          isLast={side === 'home'}
          onPress={() => draft.ChooseTeam(team.id)}
        />
      )
    );
  };

  // The slider is left out for a moneyline, whose value is fixed. Its label adds the half point
  // itself, so at 27 it already reads 27.5 before the draft has followed. A spread leaves that
  // label empty because the team options carry the number. With team selection one button remains,
  // and its 'over' is replaced in Finish by the side of the chosen team.
  return (
    <View style={style}>
      <EntityPicker draft={draft} sport={sport} />
      {subject && stat && range && (
        <>
          <PillToggle tabs={draft.statOptionTabs} value={stat.statType} onChange={draft.ChooseStat} />
          <View style={styles.controls}>
            {stat.isTeamSelection && (
              <View role="radiogroup" style={StyleConstants.Row}>
                {teamOption('away')}
                {teamOption('home')}
              </View>
            )}
            {!stat.isMoneyline && (
              <RangeInput
                key={`${stat.statType}_${subject.entityId}`}
                aria-label={stat.label}
                min={range.min}
                max={range.max}
                increment={range.increment || 1}
                defaultValue={draft.defaultValue}
                getLabel={(value) => (stat.isSpread ? '' : `${value + HalfPoint} ${stat.valueLabel ?? ''}`)}
                isLabelExternal={stat.isTeamSelection}
                onChange={draft.Slide}
              />
            )}
            <StatTrackerSplits
              key={`${stat.statType}_${subject.entityId}_${statTypeValue}`}
              sport={sport}
              entityType={entityType}
              entityId={subject.entityId}
              statType={stat.statType}
              value={statTypeValue}
              label={subject.label}
              valueLabel={stat.valueLabel}
            />
            <View style={styles.buttons}>
              {!stat.isTeamSelection && addButton('under', stat.underLabel || 'Under')}
              {addButton('over', stat.overLabel || 'Over')}
            </View>
          </View>
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  controls: { ...StyleConstants.ItemPadding, gap: 4 },
  buttons: { ...StyleConstants.Row, gap: 12 },
  add: { flex: 1 },
});
