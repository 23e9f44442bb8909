/** Offers whoever uses the account of this phone to tie it to a sign-in provider. */
export const LoginSheet = {
  async show() {
    const { showLoginSheet } = await import('./showLoginSheet');
    await showLoginSheet();
  },
};
