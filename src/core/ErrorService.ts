import { Linking } from 'react-native';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { reportCrash, setCrashContext, startCrashReports } from '@/platform/device/crashReports';
import { withoutQueries } from '@/platform/device/withoutQueries';
import { AppConfig } from './AppConfig';
import { PlatformInfo } from './PlatformInfo';
import { ToastStore } from './stores/ToastStore';

/** Without an address to send them to, reports go to the console as in other builds. */
const Dsn = AppConfig.IsProd ? AppConfig.CrashReportDsn : null;

/** The one place for unexpected failures. They leave the device in production builds only. */
export class ErrorService {
  static Initialize() {
    if (!Dsn) return;
    startCrashReports({
      ...withoutQueries,
      dsn: Dsn,
      release: PlatformInfo.Release,
      dist: PlatformInfo.Distribution,
    });
    setCrashContext('Device', { uuid: PlatformInfo.Uuid });
  }

  static async CaptureException(error: unknown, extra?: object) {
    if (Dsn) {
      reportCrash(error, { ...extra });
    } else {
      console.error(error);
    }
  }

  static SetContext({ userId, userName }: { userId: string | null; userName: string | null }) {
    if (Dsn) setCrashContext('User', { id: userId, userName });
  }

  /** For an action that failed as actions may: the user is told, nobody else. */
  static HandleAlertError(
    error: unknown,
    message = 'An error has occurred. Please check your connection or try again in a bit!',
  ) {
    console.log(error);
    ToastStore.Error({ message });
  }

  static async HandleImagePickerError(error: unknown) {
    // A browser's own errors, as for a file that is no picture, have a number there.
    const code = String((error as { code?: unknown } | null)?.code);
    if (code.includes('PERMISSION')) {
      const { confirmed } = await ModalStore.Modals.Confirmation({
        header: 'Photo Access',
        text: 'Navigate to phone settings to allow photo access?',
      });
      if (confirmed) await Linking.openSettings();
    } else if (code !== 'E_PICKER_CANCELLED') {
      ToastStore.Error({ error });
    }
  }
}
