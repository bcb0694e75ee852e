/*
 * Checks how the shared `SignupStore` tidies typed input and which values survive `Clear`.
 */
import { SignupStore } from './SignupStore';

test('takes values as people type them', () => {
  // The same ten digits in several scripts; the last row's take two UTF-16 units each, so reading
  // by single units would miss them.
  for (const typed of [
    ' (312) 555-0199 ',
    '٣١٢٥٥٥٠١٩٩',
    '۳۱۲۵۵۵۰۱۹۹',
    '३१२ ५५५ ०१९९',
    '３１２５５５０１９９',
    '𝟛𝟙𝟚𝟝𝟝𝟝𝟘𝟙𝟡𝟡',
  ])
    expect(SignupStore.SetPhoneNumber(typed)).toBe('3125550199');
  expect(SignupStore.SetUserName('  mara ')).toBe('mara');
  expect(SignupStore).toMatchObject({ PhoneNumber: '3125550199', UserName: 'mara' });
  // The check runs before the assignment, so a refused id leaves the old null.
  expect(() => SignupStore.SetUserId(7 as never)).toThrow('userId invalid');
  expect(SignupStore.UserId).toBeNull();
});

test('the country and the referral code outlast a sign-in, who signed up does not', () => {
  const canada = { name: 'Canada', code: 'CA', prefix: '1' };
  SignupStore.SetCountryCode(canada);
  SignupStore.SetReferralCode('FRIEND');
  SignupStore.SetUserId('u1');
  SignupStore.SetAuthCode('12345');
  // Set to true first, so the false below can only come from `Clear`.
  SignupStore.SetIsFirstLaunch();

  SignupStore.Clear();

  expect(SignupStore).toMatchObject({ CountryCode: canada, ReferralCode: 'FRIEND' });
  expect(SignupStore).toMatchObject({ UserId: null, AuthCode: null, IsFirstLaunch: false });
});
