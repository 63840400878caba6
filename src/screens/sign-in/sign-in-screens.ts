/** The way in loads as one piece, so that no step waits for the code of the next one. */
export { EmailScreen } from './email-screen';
export { LoginScreen } from './login-screen';
export { NewNumberOtpScreen } from './new-number-otp-screen';
export { NewNumberScreen } from './new-number-screen';
export { NewPasswordScreen } from './new-password-screen';
export { NumberScreen } from './number-screen';
export { OtpBoxesScreen } from './otp-boxes-screen';
export { OtpScreen } from './otp-screen';
export { PasswordScreen } from './password-screen';
export { PersonalDetailsScreen } from './personal-details-screen';
export { PhoneLoginScreen } from './phone-login-screen';
export { SocialLoginScreen } from './social-login-screen';
