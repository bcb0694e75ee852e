/*
 * Lists the generic modals as named functions and draws one button for each. A press opens the
 * modal, waits for its promise and shows the result as JSON in a toast. The weeks and days are
 * sample data built once at load, and the weeks are shared by several of the menus.
 */
import dayjs from 'dayjs';
import { range } from 'es-toolkit';
import { AppConfig } from '@/core/AppConfig';
import { ToastStore } from '@/core/stores/ToastStore';
import { MediaTools } from '@/core/tools/MediaTools';
import { Samples, Section } from '@/gallery/Sample';
import { longText, team } from '@/gallery/sampleData';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

const { Modals } = ModalStore;

/**
 * The end of `range` is exclusive, so this gives weeks 1 to 18: 1 to 9 in the first half, 10 to 18
 * in the second. The category texts must match those passed to the accordion word for word.
 */
const weeks = range(1, 19).map((week) => ({
  value: week,
  label: `Week ${week}`,
  category: week < 10 ? 'First half' : 'Second half',
}));
/**
 * Every second day from today back to 88 days ago, newest first, 45 in all. The calendar relies on
 * that order: `days[0]` is its latest day and `days[2]`, four days ago, its selected one. Counts
 * run from 0 to 6; 8 days ago gives 1, and 14 days ago gives 0.
 */
const days = range(0, 90, 2).map((ago) => ({
  day: dayjs().subtract(ago, 'day').format('YYYY-MM-DD'),
  count: ago % 7,
}));

/**
 * Functions rather than promises, so nothing opens until its button is pressed. The key serves as
 * both the button's text and its React key.
 */
const samples: Record<string, () => Promise<object>> = {
  Question: () => Modals.Confirmation({ text: longText }),
  'Typed phrase': () => Modals.Confirmation({ text: 'Type "resell".', confirmationPhrase: 'resell' }),
  'Password and code': () =>
    Modals.Confirmation({
      returnConfirmationPhrase: true,
      confirmationPlaceholder: 'Any word',
      returnSecondaryConfirmationPhrase: true,
      secondaryConfirmationPlaceholder: 'Any code',
    }),
  Menu: () =>
    Modals.Menu({ header: 'Week', description: longText, options: weeks.slice(0, 4), selectedValue: 2 }),
  'Long menu': () => Modals.Menu({ options: weeks }),
  Picture: () => Modals.ImageMenu({ source: MediaTools.GetTeamImagePath(team), size: 240 }),
  // Week 12 falls in 'Second half', so the selected option sits in the second category.
  Accordion: () =>
    Modals.AccordionMenu({ options: weeks, categories: ['First half', 'Second half'], selectedValue: 12 }),
  Wheel: () => Modals.WheelPicker({ header: 'Week', options: weeks, selectedValue: 4 }),
  Number: () => Modals.SingleRange({ header: 'Your wager', multiplier: 1.5 }),
  Range: () => Modals.Range({ header: 'Rating' }),
  Calendar: () => Modals.DayCalendarPicker({ days, selectedDay: days[2].day, latestDay: days[0].day }),
  Country: () => Modals.CountryCodeSelector({ countryCode: { name: 'Albania', code: 'AL', prefix: '355' } }),
  'Long text': () =>
    Modals.GeneralTextDisplay({ header: 'What happened', body: `${longText}\n\n`.repeat(14) }),
  Browser: () => Modals.QuickBrowser({ url: `${AppConfig.ApiEndpoint}/help/polls`, isLargeDrawer: true }),
};

/** Opens each generic modal, and shows what it answers. */
export function ModalSamples() {
  // JSON leaves out fields that are undefined, so an answer made up only of those shows as {}.
  return (
    <Samples>
      <Section title="Modals">
        {Object.entries(samples).map(([name, open]) => (
          <PrimaryButton
            key={name}
            text={name}
            onPress={async () => ToastStore.Info({ message: JSON.stringify(await open()) })}
          />
        ))}
      </Section>
    </Samples>
  );
}
