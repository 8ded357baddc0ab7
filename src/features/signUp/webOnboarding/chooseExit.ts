/** What the page has told by the time it wants to be closed. */
export type PageNews = {
  /** The payment handle that the last papers have brought. */
  handleSlug?: string;
  /** The user who has signed up on the page, and whether the server has confirmed them. */
  newUser?: { isConfirmed: boolean };
};

/** Where the user goes from the page. */
export function chooseExit({ handleSlug, newUser }: PageNews, isUserSigningUp: boolean) {
  if (handleSlug) return 'paymentHandle';
  if (newUser) return newUser.isConfirmed ? 'home' : 'login';
  return isUserSigningUp ? 'login' : 'back';
}
