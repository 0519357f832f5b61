import { randomBytes } from "node:crypto";
import type { Call } from "../call";
import { feature } from "../feature";
import { beginAnew } from "../firstHour";
import type { Player } from "../player";
import { fingerprint, seal } from "../players";
import { refuse } from "../protocol";

type Network = "facebook" | "apple";

const PROOFS = { facebook: "access_token", apple: "apple_user_data[apple_token]" };

/**
 * The id in a network's proof. Any proof is accepted: to ask the network about it is the real server's
 * business.
 */
function readProof({ form }: Call, network: Network): string {
  return fingerprint(form.text(PROOFS[network]) || refuse("Nothing proves who you are."));
}

function findConnected(call: Call, network: Network): Player | undefined {
  const proof = readProof(call, network);
  return call.players.find(player => player.secrets[network] === proof);
}

/** Gives the player one more login token. Those of the player's other devices stay valid. */
export function openSession(player: Player) {
  const login_token = `${player.user.sn_user_id}.${randomBytes(24).toString("base64url")}`;
  player.secrets.tokens.push(fingerprint(login_token));
  return { login_token };
}

function connect(call: Call, network: Network) {
  const { player } = call;
  const owner = findConnected(call, network);
  if (owner && owner.user.sn_user_id !== player.user.sn_user_id)
    refuse("Another hunter is connected to this account.");
  player.secrets[network] = readProof(call, network);
  player.user[`has_connected_${network}`] = true;
  return openSession(player);
}

/** Makes a hunter. The neighbours are their friends from the start. */
function createHunter(call: Call): Player {
  const player = call.players.create();
  for (const id of player.friends) call.hunter(id).friends.push(player.user.sn_user_id);
  return player;
}

function createAccount(call: Call, name: string): Player {
  const player = createHunter(call);
  player.user.name = name;
  player.user.account_name = name;
  return player;
}

/**
 * Logins. An unknown name, or a network's account without a hunter, gets one who has finished the tutorial. A
 * guest begins at the beginning.
 */
export const accounts = feature({
  paths: {
    login(call) {
      const { form, players, world, now } = call;
      if (form.flag("create")) {
        const player = players.create();
        beginAnew(player, world, now);
        return openSession(player);
      }
      const name = form.text("account_name").trim();
      if (name) {
        const password = form.text("password") || refuse("Please enter your password.");
        const player = players.byAccountName(name) ?? createAccount(call, name);
        player.secrets.password ||= seal(password, player);
        if (player.secrets.password !== seal(password, player)) refuse("The password is wrong.");
        return openSession(player);
      }
      // A connected phone sends its access token with every request, so Apple's comes first.
      const network = form.text(PROOFS.apple) ? "apple" : "facebook";
      const player = findConnected(call, network) ?? createHunter(call);
      player.secrets[network] = readProof(call, network);
      player.user[`has_connected_${network}`] = true;
      return openSession(player);
    },

    logout({ form, players }) {
      const token = form.text("login_token");
      const player = players.byToken(token);
      if (!player) return;
      player.secrets.tokens = player.secrets.tokens.filter(known => known !== fingerprint(token));
    },

    /** No mail leaves this machine, so nothing happens. */
    "action/resetpassword": () => {},

    "action/fbconnect": call => connect(call, "facebook"),
    "action/appleconnect": call => connect(call, "apple"),
  },
});
