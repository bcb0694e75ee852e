import { lazily } from '@/app/tables/lazily';

const address = /^\/_gallery(?:\/([^/]*))?$/.exec(globalThis.location?.pathname ?? '');

/** The gallery as a route of the root stack. The bundler leaves all of it out of a production build. */
export const galleryRoute =
  process.env.EXPO_PUBLIC_ENVIRONMENT === 'Prod'
    ? null
    : {
        name: 'Gallery',
        component: lazily(() => import('@/gallery/Gallery'), 'Gallery'),
        initialParams: { page: address?.[1] },
      };

export const startsInGallery = galleryRoute !== null && address !== null;
