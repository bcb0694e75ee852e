import { seeded } from '../../backend/seeded';
import type { World } from '../../backend/World';
import type { BuiltModal } from '../../src/app/tables/ModalRegistry';
import type { OpenerProps } from '../../src/navigation/modals/ModalOpeners';
import type { Row } from './Row';

const teamOptions = ({ directory }: World) =>
  directory.teamsOf(seeded.sport).map(({ id, name = '' }) => ({ id, label: name }));

/** A row for each modal that is built, in the order of the alphabet. For a prop that is a model, see `model`. */
export const modals: { [Name in BuiltModal]: Row<OpenerProps<Name>> } = {
  Confirmation: { params: { header: 'Leave the group?', text: 'You can join it again later.' } },
  CreateAccount: { user: null },
  Menu: { params: (world) => ({ options: teamOptions(world) }) },
};
