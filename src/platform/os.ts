/** The server and many rules know only the two phones; a browser counts as Android. */
export const os: 'android' | 'ios' = 'android';
