/** @jest-environment node */
jest.mock('expo-file-system', () => ({
  File: jest.fn((uri: string) => ({
    arrayBuffer: async () => new TextEncoder().encode(`pixels of ${uri}`).buffer,
  })),
}));

// The phones' own forms and their way of sending them, which takes far fewer kinds of parts than browsers do.
const { default: PhoneFormData } = jest.requireActual('react-native/Libraries/Network/FormData');
const { installFormDataPatch } = jest.requireActual('expo/src/winter/FormData');
const { convertFormDataAsync } = jest.requireActual('expo/src/winter/fetch/convertFormData');

// Without its ending the name stands for the browser's module.
const { imageForm } = jest.requireActual<typeof import('./imageForm')>('./imageForm.ts');

test('a phone can send a picture that it holds as a file', async () => {
  installFormDataPatch(PhoneFormData);
  globalThis.FormData = PhoneFormData;
  const form = imageForm('avatar', { path: 'file:///me.png', mime: 'image/png' });
  const { body } = await convertFormDataAsync(form, 'edge');
  expect(new TextDecoder().decode(body).split('\r\n')).toEqual([
    '--edge',
    'content-disposition: form-data; name="avatar"; filename="picture"',
    'content-type: image/png',
    '',
    'pixels of file:///me.png',
    '--edge--',
    '',
  ]);
});
