import { ToastStore } from '@/core/stores/ToastStore';
import { ClipboardService } from './ClipboardService';

jest.spyOn(console, 'log').mockImplementation();

test('what the browser refuses is not reported as copied', async () => {
  const refuse = () => Promise.reject(new Error('not allowed'));
  Object.assign(navigator, { clipboard: { writeText: refuse, write: refuse } });
  Object.assign(document, { execCommand: () => false });
  const toast = jest.spyOn(ToastStore, 'Add').mockImplementation();
  await ClipboardService.Copy({ text: 'https://kivo.example' });
  await ClipboardService.CopyImage({ screenshotInfo: { base64: 'AAAA', filename: 'kivo.png' } });
  expect(toast.mock.calls).toMatchObject([[{ message: 'Could not copy' }], [{ message: 'Could not copy' }]]);
});
