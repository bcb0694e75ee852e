/*
 * Draws the user's groups as a scrolling strip, with a fade over its lower end and two buttons
 * beneath. A press on a group goes up through onGroupChange and the choice comes back as groupId,
 * so the strip's own state is only whether the list is still capped. The groups come from
 * AuthStore and their unseen marks from ActivityStore, both read in the observer's render.
 */
import { observer } from 'mobx-react';
import { useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { LinearGradient, Rect, Stop } from 'react-native-svg';
import type { Id } from '@/api/records/common';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { isSameId } from '@/core/tools/isSameId';
import { Navigation } from '@/navigation/Navigation';
import { CommentGroupSelectorItem } from '@/shared/comments/composer/CommentGroupSelectorItem';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { PageEnd } from '@/ui/lists/PageEnd';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface GroupsScreenSelectorProps {
  groupId?: Id;
  /** It keeps its state meanwhile. */
  isHidden?: boolean;
  onGroupChange: (groupId: Id) => void;
  onUpsell: () => void;
}

/** How many are drawn until their end comes near. */
const CappedCount = 20;
/**
 * Twelve groups are drawn without a fade; the thirteenth brings both the fade and the padding that
 * goes with it.
 */
const MaxWithoutFade = 12;
/**
 * The fade sits at twice this height, 96, because two buttons are stacked below the list. Adding a
 * button or changing its height means changing that offset too.
 */
const ButtonHeight = 48;
/**
 * Also the list's bottom padding, so that the last group can be scrolled clear of the fade.
 */
const FadeHeight = 48;

/** The strip of the user's groups, with the ways to manage them and to find more. */
export const GroupsScreenSelector = observer(function GroupsScreenSelector(props: GroupsScreenSelectorProps) {
  const { groupId, isHidden, onGroupChange, onUpsell } = props;
  // On the web all groups are drawn at once. Elsewhere, 50 groups start as 20, and reaching the
  // end marker draws all 50. Nothing sets the cap again while the strip stays mounted.
  const [isCapped, setIsCapped] = useState(!AppConfig.IsWeb);
  const { Groups } = AuthStore;
  const { Colors, Borders, Backgrounds } = ThemeStore;
  const hasFade = Groups.length > MaxWithoutFade;
  const button = { fill: Colors.Primary, hitSlop: null, style: styles.button };
  return (
    <View style={[styles.strip, Borders.Gray0, isHidden && styles.hidden]}>
      {/* Under the status bar the header's colour goes on. */}
      <View style={[Backgrounds.Gray0, WindowStore.TopInsetPadding]} />
      <ScreenScrollView contentContainerStyle={hasFade && styles.aboveFade}>
        {(isCapped ? Groups.slice(0, CappedCount) : Groups).map((group) => (
          <CommentGroupSelectorItem
            key={group.id}
            group={group}
            size={34}
            isFull
            isSelected={isSameId(group.id, groupId)}
            isUnseen={ActivityStore.GroupUnseenInfo?.[group.id]}
            onGroupChange={onGroupChange}
            style={styles.chip}
          />
        ))}
        {isCapped && <PageEnd onReached={() => setIsCapped(false)} />}
      </ScreenScrollView>
      {hasFade && <Fade color={Colors.Background} />}
      <TouchableIcon
        {...button}
        name="cog"
        size={24}
        aria-label="Manage groups"
        onPress={() => Navigation.GroupsManage.Push()}
      />
      <TouchableIcon
        {...button}
        name="plus"
        size={26}
        aria-label="Join or create a group"
        onPress={onUpsell}
      />
    </View>
  );
});

function Fade({ color }: { color: string }) {
  // The gradient is referred to by id, so each instance needs its own for the fill to find the
  // right one.
  const id = useId();
  return (
    <View style={styles.fade}>
      <Svg width="100%" height={FadeHeight}>
        <LinearGradient id={id} x1={0} y1={0} x2={0} y2={1}>
          <Stop offset={0} stopColor={color} stopOpacity={0} />
          <Stop offset={1} stopColor={color} />
        </LinearGradient>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

/**
 * Hiding uses display rather than unmounting, which is what keeps a lifted cap lifted. The fade
 * lets touches through to the groups under it.
 */
const styles = StyleSheet.create({
  strip: { borderRightWidth: 1 },
  hidden: { display: 'none' },
  chip: { paddingHorizontal: 6, paddingVertical: 5 },
  aboveFade: { paddingBottom: FadeHeight },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 2 * ButtonHeight, pointerEvents: 'none' },
  button: { height: ButtonHeight },
});
