export { ImageCropModal } from './ImageCropModal';
