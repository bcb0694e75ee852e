/*
 * Shows the small status elements of the interface: badges laid over icons, pills with differing
 * content, and checkboxes and selection marks. There is no local state, so the checkboxes stay as
 * drawn. Colours and borders come from ThemeStore during rendering, and the local styles only
 * place and size things.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { DotBadge } from '@/ui/badges/DotBadge';
import { LabelBadge } from '@/ui/badges/LabelBadge';
import { LiveIndicator } from '@/ui/badges/LiveIndicator';
import { NumberedBadge } from '@/ui/badges/NumberedBadge';
import { Pill } from '@/ui/buttons/Pill';
import { Icon } from '@/ui/icons/Icon';
import { SelectedIcon } from '@/ui/icons/SelectedIcon';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/**
 * The observer wrapper makes MobX track what is read from ThemeStore while rendering, so the
 * samples can redraw when those observable values change.
 */
export const BadgeSamples = observer(function BadgeSamples() {
  // Read inside the component on purpose: taken out at module level, these would be fixed at load
  // and no longer tracked by the observer.
  const { Backgrounds, Borders, Colors } = ThemeStore;
  // The counts mix numbers with the string '99+', so the label goes through a template literal to
  // be a string in each case. In the checkbox list 'normal' is only a caption: it is passed on as
  // undefined, leaving Checkbox at its default size, while 'sm' is handed over as it is. The as
  // const keeps the literal types that this comparison narrows.
  return (
    <Samples>
      <Section title="Badges">
        <Sample label="dot">
          <Icon name="bell" size={28} />
          <DotBadge style={styles.dot} />
        </Sample>
        <Sample label="dot with ring">
          <Icon name="bell" size={28} />
          <DotBadge border={Borders.Background} style={styles.dot} />
        </Sample>
        {[3, 12, '99+'].map((count) => (
          <Sample key={count} label={`${count}`}>
            <Icon name="messages" size={32} />
            <NumberedBadge count={count} border={Borders.Background} style={styles.count} />
          </Sample>
        ))}
        <Sample label="label">
          <LabelBadge text="Active" background={Backgrounds.Primary} color="onPrimary" />
        </Sample>
        <Sample label="label with icon">
          <LabelBadge
            text="CODE"
            background={Backgrounds.Gray1}
            iconName="ticket"
            iconFill={Colors.Text}
            type="timestamp"
          />
        </Sample>
        <Sample label="live">
          <View style={styles.live}>
            <LiveIndicator style={styles.livePlace} />
          </View>
        </Sample>
      </Section>
      <Section title="Pills">
        <Sample label="plain">
          <Pill icon="eye" text="1.2K" />
        </Sample>
        <Sample label="coloured">
          <Pill icon="comment" text="48" background={Backgrounds.Primary} />
        </Sample>
        <Sample label="with shadow">
          <Pill icon="comment" text="48" background={Backgrounds.Primary} hasShadow />
        </Sample>
        <Sample label="icon alone">
          <Pill icon="lock" background={Backgrounds.Red} />
        </Sample>
        <Sample label="text alone, upper case">
          <Pill text="final" uppercase textColor="default" />
        </Sample>
      </Section>
      <Section title="Choices">
        {(['normal', 'sm'] as const).map((size) => (
          <Sample key={size} label={`${size}: on, off, disabled`}>
            <View style={styles.row}>
              <Checkbox isSelected size={size === 'sm' ? size : undefined} />
              <Checkbox size={size === 'sm' ? size : undefined} />
              <Checkbox isSelected isDisabled size={size === 'sm' ? size : undefined} />
            </View>
          </Sample>
        ))}
        <Sample label="selected tile">
          <View style={[styles.tile, Backgrounds.Gray1]}>
            <SelectedIcon />
          </View>
        </Sample>
      </Section>
    </Samples>
  );
});

/**
 * The offsets depend on the icon sizes above. With left at 20, the dot starts 8 short of the right
 * edge of the 28 wide bell, and the count starts 12 short of the edge of the 32 wide messages
 * icon, raised by 8. Change an icon's size and its offset has to follow.
 */
const styles = StyleSheet.create({
  dot: { top: 0, left: 20 },
  count: { top: -8, left: 20 },
  live: { width: 24, height: 20 },
  livePlace: { top: 7, left: 9 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  tile: { width: 72, height: 56, borderRadius: 8 },
});
