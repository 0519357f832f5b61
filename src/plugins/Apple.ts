import { callNative } from "#plugins/NativeRuntime";

/** The data of the player's Apple account. Names and e-mail come only at the very first sign-in. */
export interface AppleAccount {
  identityToken?: string;
  user?: string;
  email?: string;
  fullName?: { givenName?: string; familyName?: string };
}

const FULL_NAME = 0;
const EMAIL = 1;

export const Apple = {
  signIn(success: (account: AppleAccount) => void, failure: () => void): void {
    callNative("Apple", "signIn", [FULL_NAME, EMAIL], success, failure);
  },
};
