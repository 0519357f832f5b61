import { getPlayer } from "#core/player/getPlayer";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { IN_BACKGROUND, newLogin } from "#core/server/fetchPlayer";
import type { Check } from "#core/server/findOut";
import { record, text } from "#utils/read";

const readToken = record({ login_token: text });

/**
 * Runs a change of the player's name or password. If its answer is lost, nothing but a login with what was typed
 * tells whether it was done, and the old login may have ended with it. So the game logs in anew: for the proof, and
 * again if the server refuses the old login after that. It doesn't try more often, like somebody who guesses.
 */
export async function changeLogin(
  account_name: string,
  password: string,
  run: (proof: Check) => Promise<boolean>,
): Promise<void> {
  const player = getPlayer();
  /** Whether the new login holds. Undefined: the server hasn't said so yet. */
  let holds: boolean | undefined;
  const enter = async () => {
    const { reply } = RESTClient.post("login", {
      ...IN_BACKGROUND,
      read: readToken,
      data: { account_name, password },
      error: failure => {
        if (RESTClient.isActionFailure(failure)) holds = false;
      },
    });
    const { login_token } = (await reply) ?? {};
    if (login_token) {
      Session.keepLogin(login_token, player);
      holds = true;
    }
    return holds;
  };
  newLogin.enter = async () => {
    const isIn = await enter();
    if (isIn !== undefined) newLogin.enter = undefined;
    return isIn;
  };
  await run(() => holds ?? enter());
  newLogin.enter = undefined;
}
