import { graphql } from '../graphql';

export const SEND_OTP = graphql(`
  mutation SendOTP($email: String!) {
    sendOTP(email: $email) {
      id
      email
      resendInSeconds
      updatedAt
      createdAt
    }
  }
`);

export const LOGIN_WITH_OTP = graphql(`
  mutation LoginWithOTP($loginWithOtpInput: LoginWithOTPInput!) {
    loginWithOTP(loginWithOTPInput: $loginWithOtpInput) {
      access_token
    }
  }
`);
