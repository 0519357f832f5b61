import { openPage } from "#controllers/openScreen";

export const LoginController = {
  showLogin(): Promise<void> {
    return openPage({ view: async () => new (await import("#views/LoginView")).LoginView() });
  },
  showResetPassword(): Promise<void> {
    return openPage({
      view: async () => new (await import("#views/ResetPasswordView")).ResetPasswordView(),
    });
  },
};
