import { openPage } from "#controllers/openScreen";

export const LoginController = {
  showLogin(): void {
    openPage(async () => new (await import("#views/LoginView")).LoginView());
  },
  showResetPassword(): void {
    openPage(async () => new (await import("#views/ResetPasswordView")).ResetPasswordView());
  },
};
