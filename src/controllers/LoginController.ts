/*
 * Opens the login and password reset pages as whole pages, loading each view's module only when it
 * is needed.
 */
import { openWholePage } from "#controllers/openScreen";

export const LoginController = {
  showLogin(): Promise<void> {
    return openWholePage({ view: async () => new (await import("#views/LoginView")).LoginView() });
  },
  showResetPassword(): Promise<void> {
    return openWholePage({
      view: async () => new (await import("#views/ResetPasswordView")).ResetPasswordView(),
    });
  },
};
