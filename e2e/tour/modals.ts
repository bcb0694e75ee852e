import { seeded } from '../../backend/seeded';
import type { World } from '../../backend/World';
import type { BuiltModal } from '../../src/app/tables/ModalRegistry';
import { MediaTools } from '../../src/core/tools/MediaTools';
import type { OpenerProps } from '../../src/navigation/modals/ModalOpeners';
import type { Row } from './Row';

const teamOptions = ({ directory }: World) =>
  directory.teamsOf(seeded.sport).map(({ id, name = '' }) => ({ id, label: name }));

/** A row for each modal that is built, in the order of the alphabet. For a prop that is a model, see `model`. */
export const modals: { [Name in BuiltModal]: Row<OpenerProps<Name>> } = {
  AccordionMenu: {
    params: (world) => ({
      categories: ['East', 'West'],
      options: teamOptions(world).map((team, index) => ({ ...team, category: index % 2 ? 'West' : 'East' })),
      selectedValue: teamOptions(world)[1].id,
    }),
  },
  Confirmation: { params: { header: 'Leave the group?', text: 'You can join it again later.' } },
  CreateAccount: { user: null },
  ImageMenu: {
    params: ({ directory }) => ({
      source: MediaTools.GetTeamImagePath({ avatar: directory.teamsOf(seeded.sport)[0].avatar }),
      size: 240,
      options: [{ value: 'change', label: 'Change picture' }],
    }),
  },
  Menu: { params: (world) => ({ options: teamOptions(world) }) },
  Share: { params: { url: 'https://kivo.example/u/mara' } },
};
