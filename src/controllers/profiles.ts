/*
 * Opens a hunter's profile, hangar and cork board. Each method sends one request about the hunter
 * through openScreen, and builds its view from the reply. The requests share the options of
 * ofHunter, so a hunter who is gone is answered in the same way on all three pages.
 */
import { leaveBlankPage, openScreen } from "#controllers/openScreen";
import { getPlayer } from "#core/player/getPlayer";
import { Hunters } from "#core/player/Hunters";
import { type ErrorRecord, type IsAnswered, RESTClient } from "#core/RESTClient";
import { showBox } from "#core/screen/showBox";
import { readHangar } from "#models/AirshipHangar";
import { readCorkboardReply } from "#models/CorkboardMessage";
import { readProfile } from "#models/HunterProfile";
import { UserModel } from "#models/UserModel";
import type { FriendProfileView } from "#views/social/FriendProfileView";

/** The frame round a profile, and round the pages that belong to it. */
const PROFILE = { title: "Profile", back: true };

/** Options of a question about one hunter. An old link may lead to someone who has left the game. */
const ofHunter = (sn_user_id: string | undefined) => ({
  data: { sn_user_id },
  is_recoverable: true,
  // Any other code gives false, the same answer that openScreen gives for a request without an
  // `error` of its own. The box waits for the player before leaveBlankPage runs, which leads home
  // only if no screen has been shown yet.
  error: ({ code }: ErrorRecord): IsAnswered =>
    code === RESTClient.ERROR_CODE_INVALID_USER &&
    showBox("Profile", "This hunter has left the game.", { onClose: leaveBlankPage }),
});

/** A hunter's page, and those that belong to it. */
export const profiles = {
  /** Shows a hunter's profile. "me" is the player. */
  showProfile(snUserId: string): Promise<void> {
    const user = getPlayer();
    const isMe = snUserId === "me";
    // Filled by `view` and read by `opened`. It belongs to one call, so two profiles opened in
    // quick succession don't mix up their hints.
    let page: FriendProfileView | undefined;
    return openScreen({
      ...PROFILE,
      navButton: isMe ? "myprofile" : "friends",
      message: "Fetching profile...",
      request: {
        path: "get/profile",
        read: readProfile,
        ...ofHunter(isMe ? user.get("sn_user_id") : snUserId),
      },
      view: async extra_data => {
        const { FriendProfileView } = await import("#views/social/FriendProfileView");
        // The player's own number leads to their own profile, too.
        const isOwn = isMe || snUserId === user.get("sn_user_id");
        // If the player's number is 42, showProfile("42") has isMe false but isOwn true: the page
        // uses the live player model, though the navigation button is still "friends". Anyone else
        // gets a new model made from the reply.
        const user_model = isOwn ? user : new UserModel(extra_data.profile_user);
        Hunters.keepName(user_model.get("sn_user_id"), user_model.get("name"));
        page = new FriendProfileView({ user_model, extra_data });
        return page;
      },
      // openScreen calls this after the view is shown and the loader has ended, so the hint
      // doesn't compete with the loader.
      opened: () => page?.showHint(),
    });
  },

  showProfileAirship(snUserId: string): Promise<void> {
    return openScreen({
      ...PROFILE,
      message: "Fetching hangar...",
      request: { path: "get/airship", read: readHangar, ...ofHunter(snUserId) },
      view: async ({ hangar }) => {
        // openScreen stops by itself when there is no reply at all. This covers a reply that has
        // no hangar: without a view the player stays on the old screen.
        if (!hangar) return undefined;
        const { ProfileAirshipView } = await import("#views/social/ProfileAirshipView");
        return new ProfileAirshipView({ hangar });
      },
    });
  },

  showProfileCorkBoard(sn_user_id: string): Promise<void> {
    return openScreen({
      ...PROFILE,
      message: "Fetching cork board...",
      request: { path: "get/corkboard/profile", read: readCorkboardReply, ...ofHunter(sn_user_id) },
      view: async ({ corkboard_messages }) => {
        // As with the hangar, a reply without messages opens nothing.
        if (!corkboard_messages) return undefined;
        const { MessageCorkboardView } = await import("#views/tasks/MessageCorkboardView");
        const options = { type: "profile", sn_user_id, full_screen: true } as const;
        return new MessageCorkboardView({ model: corkboard_messages, ...options });
      },
      showHeader: false,
    });
  },
};
