import { HomeStack } from '@/app/stacks';
import { ModalCatalogue } from '@/navigation/modals/ModalCatalogue';
import { EmblemDisplay } from './components';
import { ModalRegistry } from './ModalRegistry';
import { StackScreenDefinitions } from './StackScreenDefinitions';
import { ShareService } from './services';
import { standIns } from './standIns';

// Each registers its stand-ins as it loads, which is when it is first used.
const registries = [ModalRegistry, StackScreenDefinitions, HomeStack, ShareService, EmblemDisplay];
const left = Object.entries(standIns).map(([kind, { size }]) => `${size} ${kind}`);

test(`still to be built: ${left.join(', ')}`, () => {
  expect(registries).not.toContain(undefined);
  const withoutComponent = Object.keys(ModalCatalogue).filter((name) => !(name in ModalRegistry));
  expect(withoutComponent).toEqual(['SportSelector', 'Invite']);
});
