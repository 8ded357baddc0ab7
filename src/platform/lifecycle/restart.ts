/** Starts the app afresh from its entry. */
export async function restartApp() {
  location.reload();
}
