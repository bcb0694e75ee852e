/*
 * Draws the heading row over an entity's comments: the title, a count, an optional pulse figure,
 * the name of a section group and, once a group is selected, a button to change the order. An
 * order is a pair of view and frame, joined into one string key so that the options, the current
 * pair and the modal's answer compare as plain values. The component keeps no choice of its own.
 * It reads the pair from its props and reports a different one through onChange, so the button
 * changes only once the parent passes the new pair back.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { GroupRecord } from '@/api/records/groups';
import type { IconName } from '@/constants/IconName';
import { ActivityEntities, CommentViewFrames, CommentViews } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { StringTools } from '@/core/tools/StringTools';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { SelectorButton } from '@/ui/buttons/SelectorButton';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

export interface CommentView {
  view: CommentViews;
  viewFrame: CommentViewFrames;
}

interface CommentViewSelectorProps extends CommentView {
  onChange: (chosen: CommentView) => void;
  entityType: ActivityEntities;
  content?: { commentCount: number; activityCount?: number | null } | null;
  pulse?: string | number | null;
  sectionGroupId?: Id | null;
  selectedGroup?: GroupRecord;
  style?: StyleProp<ViewStyle>;
}

/**
 * Both parts go into the key, so two options with the same view but different frames would still
 * be told apart.
 */
const keyOf = ({ view, viewFrame }: CommentView) => `${view}_${viewFrame}`;

const options = [
  { label: 'Live', view: CommentViews.Recent, viewFrame: CommentViewFrames.Default },
  { label: 'Top', view: CommentViews.Top, viewFrame: CommentViewFrames.Default },
].map((option) => ({ ...option, value: keyOf(option) }));

/** The heading of an entity's comments, with the choice of their order. */
export const CommentViewSelector = observer(function CommentViewSelector(props: CommentViewSelectorProps) {
  const { onChange, entityType, content, pulse, sectionGroupId, selectedGroup, style } = props;
  const { secondaryTextColor } = useContext(ThemeContext);
  const selectedValue = keyOf(props);
  // A game is counted by its activity, any other entity by its comments. Zero, null and missing
  // content all leave the figure out of the row.
  const count = entityType === ActivityEntities.Game ? content?.activityCount : content?.commentCount;
  const sectionGroup = sectionGroupId ? AuthStore.GroupsById[sectionGroupId] : undefined;

  const choose = async () => {
    const choice = await ModalStore.Modals.CommentView({ options, selectedValue });
    // Without confirmation this is false, and for a value outside the options it is undefined, so
    // in both cases nothing is reported.
    const chosen = choice.confirmed && options.find(({ value }) => value === choice.value);
    // Picking the current order again is dropped here, which spares the parent a change that
    // changes nothing.
    if (chosen && chosen.value !== selectedValue)
      onChange({ view: chosen.view, viewFrame: chosen.viewFrame });
  };

  const renderFigure = (icon: IconName, text: string | number) => (
    <View style={styles.figure}>
      <Icon name={icon} size={14} fill={secondaryTextColor} />
      <RotatingText text={text} color="secondary" bold isThrottled />
    </View>
  );

  // The group's view stands in the row even when it is empty: with its flex of 1 it takes up the
  // free width and so keeps the button at the right edge.
  return (
    <View style={[styles.row, !selectedGroup && styles.padded, style]}>
      <KivoTextHeader>Comments</KivoTextHeader>
      {count ? renderFigure('comment', StringTools.GetNumberAbbreviation(count)) : null}
      {pulse ? renderFigure('lightning', pulse) : null}
      <View style={styles.group}>
        {sectionGroup && (
          <>
            <Icon name="thumbtack" size={14} fill={secondaryTextColor} />
            <KivoText bold color="secondary" style={styles.groupName}>
              {sectionGroup.name}
            </KivoText>
          </>
        )}
      </View>
      {selectedGroup && (
        <SelectorButton
          selectedOption={options.find(({ value }) => value === selectedValue)}
          onPress={choose}
          hitSlop={StyleConstants.DefaultVerticalHitSlop}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, height: 40, paddingLeft: StyleConstants.ScreenPadding },
  padded: { paddingRight: StyleConstants.ScreenPadding },
  figure: { ...StyleConstants.Row, gap: 4, marginLeft: 10 },
  group: { ...StyleConstants.Row, flex: 1, justifyContent: 'flex-end', gap: 4, marginLeft: 10 },
  groupName: { flexShrink: 1 },
});
