export { CountryCodeSelectorModal } from './CountryCodeSelectorModal';
export { CreateAccountModal } from './CreateAccountModal';
