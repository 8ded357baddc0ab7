/** The server's answer once an account has asked for too many verification codes. */
export const TOO_MANY_CODES = 'BAD_REQUEST_EMAIL_VERIFICATION_OTP_SEND_THRESHOLD_EXHAUSTED';
