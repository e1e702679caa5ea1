export const secondStep = {
  mfa: {
    title: 'How would you like to authenticate your account?',
    description: 'This helps to keep your account and finances secure.',
    text: 'Text me',
    call: 'Call me',
    email: 'Email me',
    app: 'Authenticator app',
    error: {
      title: 'Sorry, something went wrong',
      description: 'This might be due to a technical error.',
      tryAgainDescription: 'Please try again.',
      button: 'Try again',
    },
    networkError: {
      title: 'Sorry, it looks like you have no internet connection',
      description: 'Please check your data or Wi-Fi connection and try again.',
      button: 'Try again',
    },
  },
  remainingAttempts:
    'Invalid code. You have {{remainingAttempts}} attempt remaining before your account is temporarily locked.',
  remainingAttempts_plural:
    'Invalid code. You have {{remainingAttempts}} attempts remaining before your account is temporarily locked.',
  codeNotChecked: 'We couldn’t check your code. Please try again.',
  mfaVerification: {
    title: 'Enter your verification code',
    descriptionText: 'We just sent you a text message with a verification code to: ',
    descriptionVoice: 'We just sent you an automated voice message with a verification code to: ',
    descriptionEmail: 'We just sent you an email with a verification code to: ',
    descriptionNotSent: 'A verification code may not have reached: ',
    inputLabel: 'Verification code',
    buttonTitle: 'Didn’t get a code?',
    buttonLabel: 'Resend',
    resendValidation: 'Resend code in ',
    buttonSubmitLabel: 'Verify',
    checkBoxTrustDeviceMessage: 'Ask for verification less often on this trusted device',
    errors: {
      textInputRequired: 'Please enter the verification code that you received in a text message',
      callInputRequired:
        'Please enter the verification code that was sent to you in an automated voice message',
      emailInputRequired: 'Please enter the verification code that was sent to your email address',
      invalidCode: 'Invalid code. Try again or request a new code below.',
      notSent: 'Tap “Resend” if it doesn’t arrive.',
    },
  },
  mfaAuthenticator: {
    title: 'Enter your verification code',
    description: 'Open your authenticator app and enter the code it provides for your account.',
    inputLabel: 'Verification code',
    buttonSubmitLabel: 'Verify',
    errors: {
      authenticatorInputRequired:
        'Please enter the verification code provided by your authenticator app',
      invalidCode: 'Please enter a valid verification code',
    },
  },
  mfaRecoveryCode: {
    title: 'Enter your recovery code',
    description:
      'Enter one of the recovery codes that you saved when you set up your authenticator app.',
    inputLabel: 'Recovery code',
    buttonTitle: 'Can’t access your authenticator app?',
    buttonLabel: 'Use recovery code',
    buttonSubmitLabel: 'Verify',
    errors: {
      requiredCode: 'Please enter one of the recovery codes that you saved',
      invalidCode: 'Please enter a valid recovery code',
    },
  },
};
