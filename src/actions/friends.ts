/*
 * Changes the friendship between the player and another hunter, once the player has agreed. The
 * two exported functions pick their words from a table and pass them to `change`, which asks,
 * posts the action and tells of a failure. Whether an action was done can also be read from the
 * other hunter's profile, whose state `isDone` compares with `AFTER`. Each way to success runs
 * through `end` in `change`, so the caller's `success` runs after `Hunters.forgetFriends`.
 */
import { Hunters } from "#core/player/Hunters";
import { showBox } from "#core/screen/showBox";
import { lookUp } from "#core/server/lookUp";
import { runAction } from "#core/server/runAction";
import { type FriendState, readProfile } from "#models/HunterProfile";
import { type Friendship, readFriendship } from "#models/HunterRecords";
import { ask } from "#ui/ask";
import { sentence } from "#utils/markup";

interface Words {
  title: string;
  question: (name: string) => string;
  yes: string;
  yesClassName: string;
  loader: string;
  /** The title of the box that tells of a failure. */
  failed: string;
  /**
   * The fallback text: shown when `tellsReason` is off, when the failure's code isn't above 0, or
   * when its message comes out empty.
   */
  failure: string;
  /** Shows the server's own words, if it has any, before `failure`. */
  tellsReason?: boolean;
}

const MEDIUM = "gold medium fluid";
const SMALL = "red small fluid";

/** Changes of the player's friendship with another hunter. */
const ACTIONS = {
  send: {
    title: "Friend Request",
    question: name => `Send ${name} a friend request?`,
    yes: "Send",
    yesClassName: MEDIUM,
    loader: "Sending Friend Request...",
    failed: "Friend Request",
    failure: "Failed to send friend request. Please try again later.",
  },
  accept: {
    title: "Friend Request",
    question: name =>
      `${name} has already sent you a friend request. Accept this hunter's friend request?`,
    yes: "Accept",
    yesClassName: MEDIUM,
    loader: "Accepting Friend Request...",
    failed: "Friend Request",
    failure: "Failed to accept friend request. Please try again later.",
  },
  delete: {
    title: "Unfriend",
    question: name => `Unfriend ${name}?`,
    yes: "Unfriend",
    yesClassName: SMALL,
    loader: "Removing Friend...",
    failed: "Unfriend",
    failure: "Failed to unfriend hunter. Please try again later.",
  },
  undoIgnore: {
    title: "Undo Ignore",
    question: name => `Stop ignoring ${name}?`,
    yes: "Yes",
    yesClassName: SMALL,
    loader: "Loading...",
    failed: "Unfriend",
    failure: "Failed to undo ignore the hunter. Please try again later.",
  },
} satisfies Record<string, Words>;

/**
 * These keys are also sent to the server as `action` and look up the expected state in `AFTER`, so
 * renaming one changes the request.
 */
export type FriendAction = keyof typeof ACTIONS;

/**
 * Spread first in each entry, so that an entry can override it, as `ignore` does with
 * `tellsReason`.
 */
const REQUEST = { failed: "Friend Request", tellsReason: true };

/** The player's answers to those who have asked for their friendship. */
const ANSWERS = {
  accept: {
    ...REQUEST,
    title: "Accept Friend Request",
    question: name => `Accept friend request from ${name}?`,
    yes: "Accept",
    yesClassName: MEDIUM,
    loader: "Accepting Friend Request...",
    failure: "Not able to accept friend request. Try again later.",
  },
  ignore: {
    ...REQUEST,
    title: "Ignore Friend Request",
    question: name => `Ignore friend request from ${name}?`,
    yes: "Ignore",
    yesClassName: "red medium fluid",
    loader: "Ignoring Friend Request...",
    tellsReason: false,
    failure: "Not able to ignore friend request. Try again later.",
  },
} satisfies Record<string, Words>;

/**
 * `accept` is in both tables: the request and the expected state are the same, only the words
 * differ.
 */
export type FriendAnswer = keyof typeof ANSWERS;

/** What each change makes of the friendship. */
export const AFTER: Record<FriendAction | FriendAnswer, FriendState> = {
  send: "requestSent",
  accept: "accepted",
  ignore: "ignored",
  delete: "canSend",
  undoIgnore: "canAccept",
};

interface Hunter {
  sn_user_id: string;
  name: string;
}

/** Asks the player, then changes the friendship. Any failure is told in a box, and nothing has changed. */
export const changeFriendship = (
  action: FriendAction,
  hunter: Hunter,
  success: (reply: Friendship) => void,
  { tellsReason = false } = {},
): void => change(action, { ...ACTIONS[action], tellsReason }, hunter, success);

/** Asks the player, then answers a friend request. */
export const answerFriendRequest = (
  answer: FriendAnswer,
  hunter: Hunter,
  success: () => void,
): void => change(answer, ANSWERS[answer], hunter, success);

function change(
  action: FriendAction | FriendAnswer,
  words: Words,
  { sn_user_id, name }: Hunter,
  success: (reply: Friendship) => void,
): void {
  const { title, question, yes, yesClassName, loader, failed, failure, tellsReason } = words;
  // Forgets the friends first, so that whatever `success` goes on to load or draw doesn't start
  // from the list as it was before the change.
  const end = (reply: Friendship) => {
    Hunters.forgetFriends();
    success(reply);
  };
  ask(title, question(name), { yes, yesClassName }, () =>
    runAction("action/friends", {
      read: readFriendship,
      data: { action, sn_user_id },
      message: loader,
      success: end,
      // There is no reply here, so `success` gets what `readFriendship` makes of undefined and
      // can't count on details from the server.
      withoutReply: () => end(readFriendship(undefined)),
      failed: ({ code, message }) =>
        showBox(failed, (tellsReason && code > 0 && sentence(message)) || failure),
      proof: () => isDone(action, sn_user_id),
      // The player may have done it before, with another device.
      reload: async () => (await isDone(action, sn_user_id)) && end(readFriendship(undefined)),
    }),
  );
}

/**
 * Resolves to undefined when the profile gives no state, which means unknown rather than not done.
 * After `send`, for example, "requestSent" and "accepted" both give true, while "canSend" gives
 * false.
 */
async function isDone(
  action: FriendAction | FriendAnswer,
  sn_user_id: string,
): Promise<boolean | undefined> {
  // Despite its name, `request_css_class` is read here as the state of the friendship.
  const state = (await lookUp("get/profile", readProfile, { sn_user_id }))?.request_css_class;
  // Some hunters accept a request at once.
  return state && (state === AFTER[action] || (action === "send" && state === "accepted"));
}
