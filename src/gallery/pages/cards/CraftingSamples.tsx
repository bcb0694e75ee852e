/*
 * Offers three buttons that open the crafting modal for the first three crafts of a season.
 * Nothing is requested until a press, which runs `openCraft` through `send`.
 */
import { range } from 'es-toolkit';
import { Api } from '@/api/Api';
import { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

const sport = SportTypes.NBA;

/**
 * The calls depend on each other and run in order: the overview gives the season, the season gives
 * the crafts. It takes the first season listed for the sport, and `place` counts from zero, so
 * `Craft 1` opens `items[0]`. The list is split off, and the rest goes along as `craftInfo`.
 */
async function openCraft(place: number) {
  const { info } = await Api.Collecting.GetOverallInfo({ userId: AuthStore.UserId ?? '' });
  const season = Number(info.sportSeasonMap[sport][0].id);
  const { items, ...craftInfo } = (await Api.Collecting.GetCardCrafting({ sport, season })).info;
  return ModalStore.Modals.CardCrafting({ sport, season, item: items[place], craftInfo });
}

/** No screen lists the crafts: this is the way to them. */
export function CraftingSamples() {
  return (
    <Samples>
      <Section title="Crafting">
        {range(3).map((count) => (
          <Sample key={count} label={`Requirements: ${count}`}>
            <PrimaryButton text={`Craft ${count + 1}`} onPress={() => send(openCraft(count))} />
          </Sample>
        ))}
      </Section>
    </Samples>
  );
}
