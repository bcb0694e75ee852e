import { AppConfig } from '@/core/AppConfig';

const webFrame = { height: 600, flexShrink: 1 };
const phoneFrame = { flexShrink: 1 };

/** On phones a picker is as high as its parts; in the web app the grid takes what the others leave. */
export const pickerFrame = () => (AppConfig.IsWeb ? webFrame : phoneFrame);
