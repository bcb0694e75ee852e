/*
 * Shows the controls for picking something: pill toggles, the sport switcher, selectors and the
 * favorite button, along with injury texts. Toggle and Choice each wrap one control with its own
 * state, so the samples can be operated without affecting each other. Both spread the remaining
 * props last, which lets a sample replace a default such as the tabs or the options. The chosen
 * sport is the only state held by the page itself.
 */
import { range } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { SportTypes } from '@/constants/SharedConstants';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { longText, player } from '@/gallery/sampleData';
import { PlayerFavoriteButton } from '@/shared/favorites/PlayerFavoriteButton';
import { PlayerInjuryStatusText } from '@/shared/people/PlayerInjuryStatusText';
import { MainMenuButton } from '@/ui/buttons/MainMenuButton';
import { PillToggle, type PillToggleProps } from '@/ui/inputs/PillToggle';
import { Selector, type SelectorProps } from '@/ui/inputs/Selector';
import { SportSwitcher } from '@/ui/inputs/SportSwitcher';
import { ThemeStore } from '@/ui/theme/ThemeStore';

const periods = ['Day', 'Week', 'Season'].map((label) => ({ id: label, label }));
/**
 * The first id is 'Day' although its label is "Feed", because Toggle starts with 'Day' selected.
 * With another id no tab would match at first.
 */
const views = [
  { id: 'Day', label: 'Feed' },
  { id: 'plays', label: 'Plays', isLive: true },
  { id: 'polls', label: 'Polls', isBadged: true },
  { id: 'odds', label: 'Odds', isDisabled: true },
  { id: 'favorites', label: 'Favorites', labelIcon: 'starFilled' },
  ...['Box score', 'Standings', 'Highlights'].map((label) => ({ id: label, label })),
] as const;
/**
 * Seasons ending in 2026 down to 2013, since range leaves out its end: 2026 becomes "2025-26" and
 * 2013 becomes "2012-13". The short year isn't padded, so going back to 2009 would give "2008-9".
 * Years from 2021 are 'Recent', and the two category names must match those passed to the
 * accordion sample.
 */
const seasons = range(2026, 2012, -1).map((year) => ({
  value: year,
  label: `${year - 1}-${year % 100}`,
  category: year > 2020 ? 'Recent' : 'Earlier',
}));

function Toggle({ name, ...props }: { name: string } & Partial<PillToggleProps<string>>) {
  const [value, setValue] = useState('Day');
  return (
    <Sample label={name} isWide>
      <PillToggle tabs={periods} value={value} onChange={setValue} {...props} />
    </Sample>
  );
}

function Choice({ name, ...props }: { name: string } & Partial<SelectorProps<number>>) {
  // A sample with an emptyText starts with no season, and pressing its empty state picks 2026. The
  // others start at 2026, so replacement options need an entry with that value, as the long one
  // has.
  const [season, setSeason] = useState(props.emptyText ? null : 2026);
  return (
    <Sample label={name} isWide={!props.asButton}>
      <Selector
        options={seasons}
        selectedValue={season}
        onChange={({ value }) => setSeason(value)}
        onEmptyPress={() => setSeason(2026)}
        {...props}
      />
    </Sample>
  );
}

/**
 * The favorite buttons are made from a list whose undefined entry means the default type. It is
 * the one that asks for confirmation, and it needs the '' fallback to have a key.
 */
export const ChooserSamples = observer(function ChooserSamples() {
  // Null stands for all sports, which the sample's label spells out.
  const [sport, setSport] = useState<SportTypes | null>(null);
  // Built during render so that the border is read from ThemeStore inside the observer; at module
  // level it would be read just once. Two toggles share it, and the second adds its own props
  // after the spread.
  const segmented = {
    isSegmented: true,
    isScrollable: false,
    ignoreFirstButtonStyles: true,
    style: [styles.segmented, ThemeStore.Borders.Gray1],
  };
  return (
    <Samples>
      <Section title="Pill toggles">
        <Toggle name="scrolling: live, badged, disabled, icon" tabs={views} />
        <Toggle name="centred" isCentered />
        <Toggle name="segmented" {...segmented} />
        <Toggle name="segmented, compact, inverted" {...segmented} isCompact isInverted itemHeight={28} />
      </Section>
      <Section title="Headers">
        <Sample label={`sports: ${sport ?? 'all'}`} isWide>
          <SportSwitcher includeAll selectedSport={sport} onChange={setSport} />
        </Sample>
        <Sample label="main menu">
          <MainMenuButton />
        </Sample>
      </Section>
      <Section title="Selectors">
        <Choice
          name="menu"
          menuHeader="Season"
          menuDescription="Regular season only"
          label="82 games"
          labelIcon="user"
        />
        <Choice name="wheel" wheel menuHeader="Season" />
        <Choice name="accordion" categories={['Recent', 'Earlier']} />
        <Choice name="empty" emptyText="Add a season" />
        <Choice name="long" options={[{ value: 2026, label: longText }]} label="Recap" />
        <Choice name="disabled" isDisabled />
        <Choice name="as a button" asButton />
      </Section>
      <Section title="Players">
        {([undefined, 'quick', 'secondary', 'inline'] as const).map((type) => (
          <Sample key={type ?? ''} label={type ?? 'asks first'}>
            <PlayerFavoriteButton
              type={type}
              entityId={player.id}
              sport={player.sport}
              showConfirmation={!type}
            />
          </Sample>
        ))}
        <Sample label="injuries" isWide>
          <PlayerInjuryStatusText />
          <PlayerInjuryStatusText injuryStatus="Questionable" injuryBodyPart="Ankle" />
          <PlayerInjuryStatusText injuryStatus="Doubtful" injuryBodyPart="Knee" shorthand />
        </Sample>
      </Section>
    </Samples>
  );
});

/**
 * Aligning to the start keeps the frame as wide as its tabs, and the large radius rounds its ends
 * fully.
 */
const styles = StyleSheet.create({
  segmented: { alignSelf: 'flex-start', borderWidth: 1, borderRadius: 999 },
});
