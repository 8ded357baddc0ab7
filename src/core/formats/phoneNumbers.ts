const INDIAN_COUNTRY_CODE = '+91';

/** Any country's number, with or without its code. An empty field is no mistake yet. */
export function isValidPhone(text: string) {
  return text === '' || /^\+?\d{8,15}$/.test(text);
}

export function makePhoneNumber(phone: { countryCode?: string | null; number: string }) {
  return `${phone.countryCode || INDIAN_COUNTRY_CODE}${phone.number}`;
}
