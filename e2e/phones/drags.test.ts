import { until } from '../../backend/testing';
import { drag } from './fingers';
import { type NativeView, screen } from './nativeViews';
import { Phone } from './Phone';

const phone = new Phone();

beforeAll(async () => {
  for (const kind of ['log', 'warn'] as const) jest.spyOn(console, kind).mockImplementation();
  await phone.start();
  await phone.signIn('mara');
  await phone.openGallery();
});
afterAll(() => phone.stop());

test('a row is dragged to another place', async () => {
  await phone.openGallery('lists');
  await phone.settle();
  const sports = () =>
    screen.views.flatMap(({ props }) =>
      /^(Basketball|Football|Hockey)$/.test(String(props.text)) ? props.text : [],
    );
  await until(() => sports().length === 3);
  drag(screen.views.find(({ props }) => props.testID === 'grip') as NativeView, { y: 100 });
  await phone.settle();
  expect(sports()).toEqual(['Football', 'Hockey', 'Basketball']);
});
