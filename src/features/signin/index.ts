export { CreateAccountModal } from './CreateAccountModal';
