import { render } from '@testing-library/react';
import type { ReactElement } from 'react';
import { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { EntityContext } from '@/ui/EntityContext';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { KivoImage } from './KivoImage';
import { PlayerImage } from './PlayerImage';
import { TeamImage } from './TeamImage';
import { UserAvatar } from './UserAvatar';

const sport = SportTypes.NBA;
/**
 * Ids 5 and 8 have no entry in passMap. A case that wants the user's own picture therefore changes
 * the id to 50 for a player or 80 for a team.
 */
const player = { sport, id: 5, firstName: 'Imani', lastName: 'Reyes', avatar: 'face' };
const team = { sport, id: 8, avatar: 'logo', abbr: 'ALD' };
const user = { id: '9', userName: 'mara', avatarKey: 'a1' };

/** The signed-in user gave pictures of their own to the player and team with these ids. */
const passMap = {
  Player_NBA_50: { entityAvatar: 'mine' },
  Team_NBA_80: { entityAvatar: 'mine' },
};

/** The folder and file of the picture, else the text, else the mark's drawing. */
function drawn(element: ReactElement) {
  const { container } = render(
    <ThemeContext value={ThemeStore.ContextInfo}>
      <EntityContext value={{ passMap }}>{element}</EntityContext>
    </ThemeContext>,
  );
  // The first group is the folder right after assets, the second whatever follows the last slash,
  // so the folders between, which depend on the size, don't matter. No image, or an address of
  // another form, leaves both undefined.
  const [, folder, file] = container.querySelector('img')?.src.match(/assets\/(\w+)\/.*\/(.*)$/) ?? [];
  if (folder) return `${folder}/${file}`;
  // Text is looked at before the path, so initials are reported as themselves and 'mark' means a
  // drawing without any text.
  return container.textContent || (container.querySelector('path') ? 'mark' : 'nothing');
}

/**
 * A case without otherwise has to show the same in both runs.
 */
interface Case {
  what: string;
  element: ReactElement;
  shows: string;
  /** Where league imagery is not shown. */
  otherwise?: string;
}

const own = 'userpassentity/mine.webp';

// The case 'by the row' keeps id 5 beside playerId 50, so it passes only if playerId is preferred
// to id.
test.each<Case>([
  { what: 'own picture of a player', element: <PlayerImage player={{ ...player, id: 50 }} />, shows: own },
  {
    what: 'own picture, by the row',
    element: <PlayerImage player={{ ...player, playerId: 50 }} />,
    shows: own,
  },
  {
    what: 'headshot instead of it',
    element: <PlayerImage player={{ ...player, id: 50 }} entityAvatarDisabled />,
    shows: 'players/face.webp',
    otherwise: 'IR',
  },
  { what: 'no headshot', element: <PlayerImage player={{ ...player, avatar: null }} />, shows: 'IR' },
  { what: 'one name', element: <PlayerImage player={{ sport, lastName: 'Reyes' }} />, shows: 'R' },
  {
    what: 'headshot alone',
    element: <PlayerImage avatar="face" />,
    shows: 'players/face.webp',
    otherwise: 'mark',
  },
  { what: 'no player', element: <PlayerImage />, shows: 'mark' },
  { what: 'own picture of a team', element: <TeamImage team={{ ...team, teamId: 80 }} />, shows: own },
  { what: 'logo', element: <TeamImage team={team} />, shows: 'teams/logo.webp', otherwise: 'ALD' },
  { what: 'no logo', element: <TeamImage team={{ sport, key: 'OWL' }} />, shows: 'OWL' },
  { what: 'no team', element: <TeamImage />, shows: 'nothing' },
  { what: "user's pass", element: <UserAvatar user={{ ...user, entityAvatar: 'mine' }} />, shows: own },
  { what: 'avatar', element: <UserAvatar user={user} />, shows: 'user/9_a1.webp' },
  { what: 'avatar without an id', element: <UserAvatar userName="theo" avatarKey="a1" />, shows: 't' },
  { what: 'no user', element: <UserAvatar />, shows: 'mark' },
  { what: 'no path', element: <KivoImage size={20} />, shows: 'nothing' },
])('$what', ({ element, shows, otherwise = shows }) => {
  const showsThirdParties = jest.spyOn(AuthStore, 'ShowThirdPartyContent', 'get').mockReturnValue(true);
  expect(drawn(element)).toBe(shows);
  // The second render gets a container of its own, so what the first one drew can't be found in
  // it.
  showsThirdParties.mockReturnValue(false);
  expect(drawn(element)).toBe(otherwise);
});

// Puts the real getter back even when an expectation has thrown halfway through a case.
afterEach(() => {
  jest.restoreAllMocks();
});
