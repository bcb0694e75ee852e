import { DefaultLinkSalt } from '@/constants/LinkIds';
import { Environments } from '@/constants/SharedConstants';
import { edition } from '@/platform/app/edition';

/** Paths are put behind an address as they are: its own slash would make two. */
const withoutSlash = (address?: string) => address?.replace(/\/+$/, '');

// Each setting is written out in full: the bundler replaces `process.env.NAME` and nothing shorter.
const given = {
  environment: process.env.EXPO_PUBLIC_ENVIRONMENT,
  url: withoutSlash(process.env.EXPO_PUBLIC_URL),
  api: withoutSlash(process.env.EXPO_PUBLIC_API_ENDPOINT),
  webSocket: withoutSlash(process.env.EXPO_PUBLIC_WEB_SOCKET_ENDPOINT),
  mobileWeb: withoutSlash(process.env.EXPO_PUBLIC_MOBILE_WEB_ENDPOINT),
  staging: withoutSlash(process.env.EXPO_PUBLIC_STAGING_URL),
  media: withoutSlash(process.env.EXPO_PUBLIC_MEDIA_ENDPOINT),
  mediaService: withoutSlash(process.env.EXPO_PUBLIC_MEDIA_SERVICE_ENDPOINT),
  documents: withoutSlash(process.env.EXPO_PUBLIC_DOCUMENTS_URL),
  communityInvite: process.env.EXPO_PUBLIC_COMMUNITY_INVITE,
  feedbackUserId: process.env.EXPO_PUBLIC_FEEDBACK_USER_ID,
  supportUserId: process.env.EXPO_PUBLIC_SUPPORT_USER_ID,
  appStoreUrl: process.env.EXPO_PUBLIC_APP_STORE_URL,
  instagramAppId: process.env.EXPO_PUBLIC_INSTAGRAM_APP_ID,
  crashReportDsn: process.env.EXPO_PUBLIC_CRASH_REPORT_DSN,
  linkSalt: process.env.EXPO_PUBLIC_LINK_SALT,
  webDomains: process.env.EXPO_PUBLIC_WEB_DOMAINS,
};
// Some of the installed type packages call these `any`.
const settings: { readonly [Name in keyof typeof given]?: string } = given;

const LocalApi = 'http://localhost:9088';
const LocalMedia = 'http://localhost:8090';
/** A browser's. */
const page: Location | undefined = globalThis.location;
const localSite = page?.origin ?? 'http://localhost:8081';

const BuildEnvironment =
  Object.values(Environments).find((each) => each === settings.environment) ?? Environments.Dev;
const url = settings.url ?? localSite;
const api = settings.api ?? LocalApi;
const media = settings.media ?? LocalMedia;
const documents = settings.documents ?? api;

export const AppConfig = {
  BuildEnvironment,
  IsProd: BuildEnvironment === Environments.Prod,
  IsTest: BuildEnvironment === Environments.Test,
  IsDev: BuildEnvironment === Environments.Dev,
  /** The web app, a product of its own. Whether the code runs in a browser, `Platform.OS` tells. */
  IsWeb: edition === 'web',
  Url: url,
  ApiEndpoint: api,
  WebSocketEndpoint: settings.webSocket ?? api,
  MobileWebApiEndpoint: settings.mobileWeb ?? api,
  StagingUrl: settings.staging ?? api,
  MediaEndpoint: media,
  MediaServiceEndpoint: settings.mediaService ?? media,
  TermsOfUseUrl: `${documents}/policies/terms-of-use`,
  PrivacyPolicyUrl: `${documents}/policies/privacy-policy`,
  DiscordServerInvite: settings.communityInvite ?? `${url}/community`,
  KivoFeedbackUserId: settings.feedbackUserId ?? 'feedback',
  KivoSupportUserId: settings.supportUserId ?? 'support1',
  /** The store page that a phone's browser is sent to. */
  AppStoreUrl: settings.appStoreUrl || null,
  /** The app's registration with Instagram, which sharing to a story needs. */
  InstagramAppId: settings.instagramAppId,
  /** Where crash reports go; without it none are sent. */
  CrashReportDsn: settings.crashReportDsn ?? null,
  /** What link ids are built with: the server and the web site use the same. */
  LinkSalt: settings.linkSalt ?? DefaultLinkSalt,
  /** The product's own domains: links to them open in the app. The page may be served under yet another one. */
  WebDomains: [...(page ? [page.host] : []), ...(settings.webDomains ?? new URL(url).host).split(',')],
  CDN: null,
} as const;
