import { actionBound, computed, observable, observableStruct } from 'mobx';
import type { Country } from '@/constants/CountryCodes';
import type { ThemeColors } from '@/constants/SharedConstants';
import { digitsOf } from '@/core/tools/digitsOf';
import { invariant } from '@/core/tools/invariant';

/** What the screens collect, step by step, while an account is created or a password is reset. */
class SignupStoreClass {
  @observable private accessor _userName = '';
  @observable private accessor _userId: string | null = null;
  @observableStruct private accessor _countryCode: Country = {
    name: 'United States',
    code: 'US',
    prefix: '1',
  };
  @observable private accessor _phoneNumber = '';
  @observable private accessor _email = '';
  @observable private accessor _authCode: string | null = null;
  @observable private accessor _themeColor: ThemeColors | null = null;
  @observable private accessor _referralCode = '';
  @observable private accessor _isFirstLaunch = false;
  @observable private accessor _isAccountPasswordReset = false;

  @computed get UserName() {
    return this._userName;
  }

  /** The id that the server gave the new user. */
  @computed get UserId() {
    return this._userId;
  }

  @computed get CountryCode() {
    return this._countryCode;
  }

  /** Digits only. */
  @computed get PhoneNumber() {
    return this._phoneNumber;
  }

  @computed get Email() {
    return this._email;
  }

  /** The confirmation code, once the server has accepted it. */
  @computed get AuthCode() {
    return this._authCode;
  }

  @computed get ThemeColor() {
    return this._themeColor;
  }

  @computed get ReferralCode() {
    return this._referralCode;
  }

  /** Signing up began on the sheet that greets a new device: the first steps in the app follow. */
  @computed get IsFirstLaunch() {
    return this._isFirstLaunch;
  }

  /** A signed-in user is changing the password. */
  @computed get IsAccountPasswordReset() {
    return this._isAccountPasswordReset;
  }

  @actionBound SetUserName(text: string) {
    this._userName = text.trim();
    return this._userName;
  }

  @actionBound SetUserId(id: string) {
    invariant(typeof id === 'string', 'userId invalid');
    this._userId = id;
  }

  @actionBound SetCountryCode(country: Country) {
    this._countryCode = country;
    return country;
  }

  @actionBound SetPhoneNumber(text: string) {
    this._phoneNumber = digitsOf(text);
    return this._phoneNumber;
  }

  @actionBound SetEmail(text: string) {
    this._email = text.trim();
    return this._email;
  }

  @actionBound SetAuthCode(code: string) {
    this._authCode = code;
    return code;
  }

  @actionBound SetThemeColor(color: ThemeColors) {
    this._themeColor = color;
    return color;
  }

  @actionBound SetReferralCode(code: string) {
    this._referralCode = code;
    return code;
  }

  @actionBound SetIsFirstLaunch() {
    this._isFirstLaunch = true;
    return true;
  }

  @actionBound SetIsAccountPasswordReset() {
    this._isAccountPasswordReset = true;
    return true;
  }

  /** The country, the referral code and the mark of a password change outlast a sign-in. */
  @actionBound Clear() {
    this._userName = '';
    this._userId = null;
    this._phoneNumber = '';
    this._email = '';
    this._authCode = null;
    this._themeColor = null;
    this._isFirstLaunch = false;
  }
}

export const SignupStore = new SignupStoreClass();
