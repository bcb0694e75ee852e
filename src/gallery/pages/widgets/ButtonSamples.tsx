/*
 * Lays out the button components in their sizes and states, with presses that do nothing, and adds
 * a live test of press areas. The variants come from tables and lists mapped to samples, so a new
 * variant is usually one more entry there. PressAreas is the one part with state: its touchables
 * report to a shared text that names the last press.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { longText } from '@/gallery/sampleData';
import { IconTextButton } from '@/ui/buttons/IconTextButton';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { AppErrorButton } from '@/ui/feedback/AppErrorButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/**
 * A shared handler with no effect, for samples where only the look matters.
 */
const press = () => {};

/**
 * Sizes for the primary buttons, mapped twice: plain with an icon, then loading. The text buttons
 * use their own list, which has xs and no xl.
 */
const sizes = ['sm', 'md', 'lg', 'xl'] as const;

/**
 * Each key is both the label and the React key, and each value is spread over the base props of a
 * PrimaryButton. As the spread comes last, the explicit undefined text of 'icon alone' removes the
 * default "Join"; leaving the field out would keep it. That button then needs its aria-label,
 * having no text to be read out.
 */
const forms = {
  filled: {},
  inverted: { inverted: true },
  tertiary: { isTertiary: true },
  'tertiary, selected': { isTertiary: true, isTertiarySelected: true },
  square: { isRect: true },
  disabled: { isDisabled: true },
  loading: { isLoading: true },
  'with icon': { icon: 'share' },
  'icon alone': { icon: 'share', text: undefined, 'aria-label': 'Share' },
  'with price': { secondaryIcon: 'virtualCurrency', secondaryText: '250' },
} as const;

/**
 * PressAreas is a const declared further down, which works because it is looked up at render time,
 * after the module has finished loading.
 */
export function ButtonSamples() {
  return (
    <Samples>
      <Section title="Primary buttons" isStaged>
        {Object.entries(forms).map(([label, form]) => (
          <Sample key={label} label={label}>
            <PrimaryButton text="Join" onPress={press} {...form} />
          </Sample>
        ))}
        {sizes.map((size) => (
          <Sample key={size} label={size}>
            <PrimaryButton text="Follow" size={size} icon="plus" onPress={press} />
          </Sample>
        ))}
        {sizes.map((size) => (
          <Sample key={size} label={`${size}, loading`}>
            <PrimaryButton text="Follow" size={size} isLoading isTertiary onPress={press} />
          </Sample>
        ))}
        <Sample label="too long" isWide>
          <PrimaryButton text={longText} onPress={press} />
        </Sample>
      </Section>
      <Section title="Text buttons" isStaged>
        {(['xs', 'sm', 'md', 'lg'] as const).map((size) => (
          <Sample key={size} label={size}>
            <TextButton text="Not now" size={size} onPress={press} />
          </Sample>
        ))}
        <Sample label="disabled">
          <TextButton text="Not now" isDisabled onPress={press} />
        </Sample>
        <Sample label="default">
          <IconTextButton onPress={press} />
        </Sample>
        <Sample label="caretDown, badged">
          <IconTextButton text="View all" icon="caretDown" badged onPress={press} />
        </Sample>
        <Sample label="left">
          <IconTextButton text="Add a friend" icon="userPlus" align="left" onPress={press} />
        </Sample>
      </Section>
      <Section title="Icon buttons" isStaged>
        <Sample label="default">
          <TouchableIcon name="share" onPress={press} aria-label="Share" />
        </Sample>
        <Sample label="disabled">
          <TouchableIcon name="share" isDisabled onPress={press} aria-label="Share" />
        </Sample>
        <Sample label="loading">
          <TouchableIcon name="share" isLoading onPress={press} aria-label="Share" />
        </Sample>
      </Section>
      <PressAreas />
      <Section title="After a failure">
        <Sample label="default" isWide>
          <AppErrorButton onPress={press} />
        </Sample>
      </Section>
    </Samples>
  );
}

/**
 * The keys spell out the distances by hand, so they have to be updated together with
 * StyleConstants. They are also what the text below the samples reports.
 */
const areas = {
  'default: 7 around': StyleConstants.DefaultHitSlop,
  'none (null)': null,
  'LargeHitSlop: 16 around': StyleConstants.LargeHitSlop,
  'RightHitSlop: 12 to the right': StyleConstants.RightHitSlop,
};

/** The dashed line is where presses end. */
const PressAreas = observer(function PressAreas() {
  // One value for the four targets, so a new press replaces the previous one and a long press adds
  // ", held". The outline ignores pointer events, so a press outside the target counts through
  // hitSlop and not through the outline. It is drawn by negating the slop: 7 on each side turns
  // the 44 by 24 target into a 58 by 38 frame. With a null area no offsets are added and the frame
  // stays on the target's own edge.
  const [pressed, setPressed] = useState('nothing yet');
  return (
    <Section title="Press areas">
      {Object.entries(areas).map(([label, area]) => (
        <Sample key={label} label={label}>
          <View style={styles.room}>
            <KivoTouchable
              testID={label}
              aria-label={label}
              hitSlop={area}
              onPress={() => setPressed(label)}
              onLongPress={() => setPressed(`${label}, held`)}
              style={[styles.target, ThemeStore.Backgrounds.Gray1]}
            >
              <View
                pointerEvents="none"
                style={[
                  styles.reach,
                  ThemeStore.Borders.Primary,
                  area && { top: -area.top, left: -area.left, bottom: -area.bottom, right: -area.right },
                ]}
              />
            </KivoTouchable>
          </View>
        </Sample>
      ))}
      <KivoText>{`Pressed: ${pressed}`}</KivoText>
    </Section>
  );
});

/**
 * The room's padding equals the largest slop named above, 16. React Native doesn't extend a hit
 * area past the parent's bounds, so less padding would cut that area short. The zeros in reach are
 * the fallback when there is no slop.
 */
const styles = StyleSheet.create({
  room: { padding: 16 },
  target: { width: 44, height: 24 },
  reach: {
    position: 'absolute',
    top: 0,
    left: 0,
    bottom: 0,
    right: 0,
    borderWidth: 1,
    borderStyle: 'dashed',
  },
});
