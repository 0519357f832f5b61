import { Dispatcher } from "#core/Dispatcher";
import { type ErrorRecord, RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { readLogin } from "#core/server/loginToken";
import { globals } from "#globals";
import type { UserModel } from "#models/UserModel";

interface Answers {
  /** Runs when the player is in the session, before the session starts. */
  success: (player: UserModel) => void;
  /** Without a record: the account was made, but its player didn't come. */
  error: (record?: ErrorRecord) => void;
}

/**
 * Makes an account for somebody who plays for the first time. Returns a function that gives it up: whatever
 * comes after that starts nothing.
 */
export function createGuest({ success, error }: Answers): () => void {
  let isWanted = true;
  const giveUp = () => {
    if (!isWanted) return;
    isWanted = false;
    Session.setLoginToken(null);
    Session.clearUser();
  };
  const fail = (record?: ErrorRecord) => {
    if (!isWanted) return;
    giveUp();
    error(record);
  };

  // Nothing of whoever played before is left, and the request doesn't carry their login.
  Dispatcher.trigger("session.starting");
  Session.setLoginToken(null);
  RESTClient.post("login", {
    read: readLogin,
    data: { create: true },
    success: ({ login_token = null }) => {
      if (!isWanted) return;
      globals.loginToken = login_token;
      Session.fetchUser({
        success: player => {
          if (!isWanted) return;
          isWanted = false;
          // The login is kept only now: a page that is opened anew before this begins anew, too.
          Session.setLoginToken(login_token);
          Session.setAnonymous(true);
          success(player);
          Session.settleIn(player);
          Dispatcher.trigger("session.started", player);
        },
        error: () => fail(),
      });
    },
    error: fail,
  });
  return giveUp;
}
