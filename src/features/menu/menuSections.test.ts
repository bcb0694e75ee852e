/*
 * Checks which sport a team row asks for when the selected one may lack teams.
 */
import { SportFeatures, SportTypes } from '@/constants/SharedConstants';
import { HomeStore } from '@/core/stores/HomeStore';
import { Navigation } from '@/navigation/Navigation';
import { teamRows } from './menuSections';

const { NBA, NFL, UFC } = SportTypes;

// UFC is selected throughout. With teams in NFL alone, the search passes UFC and NBA and ends at
// NFL; with teams nowhere it finds undefined.
test.each([
  [[NBA, UFC], UFC],
  [[NFL], NFL],
  [[], undefined],
])('where %j have teams, the standings asked from UFC are those of %s', (withTeams: SportTypes[], sport) => {
  jest.spyOn(HomeStore, 'Sport', 'get').mockReturnValue(UFC);
  jest.spyOn(HomeStore, 'AvailableSports', 'get').mockReturnValue([NBA, NFL, UFC]);
  // Sports without teams get the player feature, so they are known but don't match.
  const has = (each: SportTypes) =>
    withTeams.includes(each) ? SportFeatures.TeamFeatures : SportFeatures.PlayerFeatures;
  HomeStore.SetSportFeatureMap({ [NBA]: has(NBA), [NFL]: has(NFL), [UFC]: has(UFC) });
  const push = jest.spyOn(Navigation, 'Push').mockResolvedValue();
  // The first team row must remain Standings for this to hold.
  teamRows[0].onPress();
  expect(push).toHaveBeenLastCalledWith('Standings', { sport });
});
