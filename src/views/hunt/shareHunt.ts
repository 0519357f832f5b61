/*
 * Composes a post about a hunt and offers it to the player in Facebook's share dialog. `shareHunt`
 * connects the account first if needed and then starts over. It picks the sentences for the
 * outcome from `POSTS`, fills in names from the catalogue and the activity, and passes the
 * dialog's answer to `onAnswer`.
 */
import { connectToFacebook } from "#actions/connect";
import { Session } from "#core/Session";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import { getOutcome, type HuntActivity, type HuntOutcome } from "#models/HuntOutcome";
import type { UserModel } from "#models/UserModel";
import { Facebook } from "#plugins/Facebook";
import { plainText } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";

type Words = Record<"mouse" | "location" | "bait" | "loot" | "damage", string>;
type Post = (words: Words) => [name: string, caption: string];

/**
 * An outcome without an entry opens no dialog.
 */
const POSTS: Partial<Record<HuntOutcome, Post>> = {
  catchsuccess: ({ mouse, location }) => [
    `I caught a ${mouse}!`,
    `I caught a ${mouse} while hunting in the ${location}.`,
  ],
  catchsuccessloot: ({ mouse, location, loot }) => [
    `A ${mouse} dropped loot!`,
    `I found ${loot} after catching a ${mouse} in ${location}.`,
  ],
  catchsuccessprize: ({ mouse }) => [
    "I caught a prize mouse!",
    `I caught an elusive ${mouse} and won an amazing prize!`,
  ],
  catchfailure: ({ mouse, location }) => [
    `A ${mouse} got away!`,
    `I was hunting in the ${location} and failed to catch a ${mouse}.`,
  ],
  catchfailuredamage: ({ mouse, location, damage }) => [
    `A ${mouse} stole from me!`,
    `I was hunting in the ${location} when a pesky ${mouse} stole ${damage}!`,
  ],
  attractionfailure: ({ bait }) => [
    `${bait} is lousy!`,
    `My ${bait} failed to attract a mouse to my trap.`,
  ],
  attractionfailurestale: ({ bait }) => [
    `My ${bait} is stale!`,
    `My ${bait} went stale and failed to attract a mouse to my trap.`,
  ],
};

/**
 * Opens the social network's dialog with a post about the hunt. At the end it tells whether the post was
 * made.
 */
export function shareHunt(
  user: UserModel,
  activity: Partial<HuntActivity>,
  onAnswer: (isPosted: boolean) => void,
): void {
  if (!Session.isFacebookConnected()) {
    connectToFacebook({
      // Starts over once connected, with the same hunt and the same callback.
      success: () => shareHunt(user, activity, onAnswer),
      error: () =>
        showBox(
          "Unable to share result",
          "You'll need to connect your Facebook account with Zanderfell to share hunt results with your friends!",
        ),
    });
    return;
  }
  const outcome = getOutcome(activity);
  const post = outcome && POSTS[outcome];
  if (!post) return;
  const mouse = globals.objectFactory.getMouse(activity.mouse_id);
  const bait = user.getBait();
  // Names can hold markup, which the cards draw with `markup()`. A post is plain text, so
  // `plainText` runs over both finished strings. A value of 250 and the type "gold" make the
  // damage "250 gold".
  const [name, caption] = post({
    mouse: mouse?.get("name") ?? activity.mouse ?? "mouse",
    location: user.getEnvironment()?.get("name") ?? "",
    bait: bait?.get("name") ?? "cheese",
    loot: listLoot(activity.loot_items),
    damage: `${activity.damage_value} ${activity.damage_type}`,
  }).map(plainText);
  // Without a mouse in the activity, as when the cheese attracted none, the bait's picture goes
  // with the post.
  const picture = activity.mouse_id ? mouse?.get("image_square") : bait?.get("thumbnail_large");
  // An answer without a `post_id`, or no answer at all, counts as not posted.
  Facebook.showShareDialog(
    { method: "feed", name, caption, picture: picture && fromGameServer(picture) },
    (answer?: { post_id?: string }) => onAnswer(Boolean(answer?.post_id)),
    () => onAnswer(false),
  );
}

/**
 * Entries are joined by commas; no loot gives an empty string.
 */
const listLoot = (loot: HuntActivity["loot_items"] | undefined): string =>
  Object.entries(loot ?? {})
    .map(([id, quantity]) => {
      const name = globals.objectFactory.getItem(id)?.get("name") ?? "item";
      return `${quantity} ${pluralize(name, quantity)}`;
    })
    .join(", ");

/** The public address of a picture, because the network fetches it itself. */
const fromGameServer = (address: string): string => {
  // `new URL` takes full and relative addresses alike, and a host in the address is dropped for
  // the game's own. "/images/a.png?v=2" gives the path "images/a.png" and the search "?v=2"; its
  // leading slash is cut off, so `callbackurl` has to end with one.
  const { pathname, search } = new URL(address, globals.callbackurl);
  return globals.callbackurl + pathname.slice(1) + search;
};
