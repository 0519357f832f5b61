/*
 * Draws a hunter's profile page, the player's own or another's, from a model that arrives complete
 * except for the cork board notes. The constructor makes the trap picture and the action buttons
 * once, and content() puts their elements into the page at each drawing. A change of the user
 * model redraws the page, as do a tap on an achievement tab and the arrival of the notes. On the
 * player's own page the counts from the reply are moved forward by what the user model has counted
 * since construction. A suspended hunter gets a shorter page, for which no notes are fetched.
 */
import { changeFriendship } from "#actions/friends";
import { Dispatcher } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { RESTClient } from "#core/RESTClient";
import { closeThen, showBox } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import { globals } from "#globals";
import { type CorkboardMessage, readCorkboardReply } from "#models/CorkboardMessage";
import { winterTreeOf } from "#models/events/winterTree";
import type { HunterProfile, ProfileReply } from "#models/HunterProfile";
import { withNumber } from "#models/hunterName";
import { readFloatingIslands } from "#models/locationStats/floating_islands";
import type { TrapSlot } from "#models/TrapModel";
import { currentMapOf } from "#models/TreasureMapSummary";
import type { UserModel } from "#models/UserModel";
import { profilePage, suspendedPage } from "#templates/views/social/FriendProfileView";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { toTimeAgoString } from "#utils/DateUtil";
import { FriendActionsView } from "#views/social/FriendActionsView";
import { MessageMiceCrownsView } from "#views/social/MessageMiceCrownsView";
import { MessageWinterHuntProfileInteractionView } from "#views/social/MessageWinterHuntProfileInteractionView";
import { TrapImageView } from "#views/TrapImageView";

const TRAP_WIDTH = 270;

/** The profile of the player, or of another hunter. */
export class FriendProfileView extends View {
  protected override taps = {
    ".favouriteMice .editButton, .favouriteMice .empty": () =>
      showPopup(new MessageMiceCrownsView({ model: this.model, changed: () => this.render() })),
    ".winterTree": () =>
      showPopup(
        new MessageWinterHuntProfileInteractionView({ model: this.model, isOwn: this.isOwn }),
      ),
    ".unfriendButton": () => this.unfriend(),
    ".clickableTab": ({ dataset }: HTMLElement) => {
      // The open tab is kept in this view alone, so a new profile view starts with the treasure
      // map again.
      this.achievements = dataset.tabname ?? "";
      this.render();
    },
  };

  /**
   * Set first in the constructor, because isSuspended() and the action buttons depend on it.
   */
  private readonly isOwn: boolean;
  private readonly trap: TrapImageView;
  private readonly actions: FriendActionsView;
  private achievements = "treasureMap";
  /** What the player's own record counted when the profile came. */
  private readonly before: ReturnType<typeof countHunts>;
  /** The notes on the hunter's cork board, newest first. Absent: they haven't come yet. */
  private messages: CorkboardMessage[] | undefined;

  constructor(private readonly model: HunterProfile) {
    super("friendProfileView screen");
    const { user_model } = model;
    // Decided once, by sn_user_id, and not asked again when the page is redrawn.
    this.isOwn = user_model.get("sn_user_id") === getPlayer().get("sn_user_id");
    // Has to be taken here, while the user model and extra_data still belong together. Taken
    // later, it would swallow the hunts made in between, and countAnew() would leave them out.
    this.before = countHunts(user_model);
    this.trap = this.addChild(
      new TrapImageView({
        model: user_model.getTrap(),
        trapImageWidth: TRAP_WIDTH,
        showLimitedEdition: true,
      }),
    ).render();
    this.actions = this.addChild(new FriendActionsView({ model, isOwn: this.isOwn })).render();
    // Comes after both children are made, since content() reads their elements.
    this.listenTo(user_model, "change", this.redraw);
    // Nobody waits for the notes: the page can be drawn without them, and loadMessages() draws it
    // again when they are there.
    if (!this.isSuspended()) this.loadMessages();
  }

  protected override content() {
    const { user_model: user, extra_data } = this.model;
    const { attributes } = user;
    const sn_user_id = user.get("sn_user_id");
    const is_friend = user.get("is_friend");
    const name = withNumber(user.get("name"), user.get("user_id"));
    // The name comes after the attributes so that the one with the number replaces the plain one.
    const hunter = { ...attributes, sn_user_id, name };
    // The player's own restrictions are not shown here. For another hunter the bans are read only
    // if at least one feature is banned.
    const hasRestrictions = !this.isOwn && user.get("banned_features").length > 0;
    const restrictions = hasRestrictions ? Object.values(user.get("bans")) : undefined;
    // The class sits on the view's own element, which outlasts the content, so it is set or
    // removed at each drawing.
    this.element.classList.toggle("singleColumn", this.isSuspended());
    if (this.isSuspended())
      return suspendedPage({ ...extra_data, hunter, restrictions, isFriend: is_friend });

    const { objectFactory } = globals;
    // A hunter may have no title; the three title fields below are then undefined.
    const title = user.getTitle();
    const trap = user.getTrap();
    const item = (slot: TrapSlot) => trap.getPart(slot);
    // For the player, the fields of countAnew() are spread last and so replace those of the reply;
    // another hunter's reply is shown as it came. The last activity is in seconds and is
    // multiplied to milliseconds. A timestamp of 0 gives 0, which becomes undefined instead of a
    // date in 1970.
    return profilePage({
      hunter,
      profile: this.isOwn ? { ...extra_data, ...this.countAnew(user) } : extra_data,
      isOwn: this.isOwn,
      isKnown: this.isOwn || is_friend,
      restrictions,
      title: {
        type: title?.get("type"),
        name: title?.getTitle(user.getGender()),
        icon: title?.getBorderIcon(),
      },
      isOnline: user.isOnline(),
      lastActive: toTimeAgoString(user.get("last_active_timestamp") * 1000 || undefined, "", true),
      numBreeds: countBreeds(group => group !== "event"),
      numEventBreeds: countBreeds(group => group === "event"),
      actions: this.actions.element,
      winterTree: winterTreeOf(user),
      map: currentMapOf(user),
      airship: user.read("location_stats", readFloatingIslands).airship,
      messages: this.messages,
      place: objectFactory.getEnvironment(extra_data.environment_type)?.attributes,
      trapImage: this.trap.element,
      parts: {
        weapon: item("weapon"),
        base: item("base"),
        bait: item("bait"),
        trinket: item("trinket"),
        skin: item("skin"),
      },
      stats: trap.attributes,
      achievements: this.achievements,
    });
  }

  /** Shows the hint about the profile. Call it when the page is shown. */
  showHint(): void {
    const user = getPlayer();
    // The hint is only for the player's own page, and only until they have set a gender or asked
    // not to see it again.
    if (!this.isOwn || user.getProfileHintPreference() || user.hasGender()) return;
    Dispatcher.trigger("user.profileOpened");
    showBox("Complete your Profile", undefined, {
      showCloseButton: true,
      extraButtons: [
        {
          buttonText: "Don't ask again",
          buttonClassName: "blue small fluid",
          buttonCallback: optOut,
        },
      ],
      buttonText: "Let's do it!",
      buttonClassName: "green small fluid",
      buttonHref: "#/settings/personalinfo",
    });
  }

  /** The profile's numbers that change when the player sounds the horn on this page. */
  private countAnew(user: UserModel): Partial<ProfileReply> {
    const { before, model } = this;
    const counts = countHunts(user);
    // Adds the gap between the reply and the first count to the present count. If the reply said
    // 500 mice, the model had 498 at construction and has 501 now, the page shows 501 + (500 -
    // 498) = 503. The sum is written into counts, a new object from countHunts(), so before stays
    // as it was.
    for (const name of Object.keys(counts) as (keyof typeof counts)[])
      counts[name] += model.extra_data[name] - before[name];
    // These three are present values, not sums, so they are read from the model as they stand and
    // need no difference.
    return {
      ...counts,
      title_percentage: user.get("title_percentage"),
      bait_quantity: user.getArmedBaitQuantity(),
      trinket_quantity: user.getInventory().getNumOfItem(user.getTrap().get("trinket_id")),
    };
  }

  /** Whether the hunter is suspended. The player's own page is shown in any case. */
  private isSuspended(): boolean {
    return !this.isOwn && this.model.extra_data.is_banished_or_banned;
  }

  /** Fetches the notes. After a failure the page has no board, and the player is told nothing. */
  private async loadMessages(): Promise<void> {
    const sn_user_id = this.model.user_model.get("sn_user_id");
    const reply = await RESTClient.post("get/corkboard/profile", {
      read: readCorkboardReply,
      data: { sn_user_id },
      error: () => {},
    }).reply;
    // Without a reply, or with one that has no notes, messages stays undefined and nothing is
    // redrawn. An empty list does pass, since an empty array is truthy.
    if (!reply?.corkboard_messages) return;
    this.messages = reply.corkboard_messages;
    this.render();
  }

  private unfriend(): void {
    const { user_model } = this.model;
    const hunter = { sn_user_id: user_model.get("sn_user_id"), name: user_model.get("name") };
    // Takes over the is_friend that changeFriendship hands back instead of assuming false. Setting
    // it on the model is what redraws the page, through the listener from the constructor.
    changeFriendship("delete", hunter, ({ is_friend }) => user_model.set({ is_friend }));
  }
}

/** Turns the hint off. If that fails, the player is simply asked once more. */
const optOut = closeThen(() =>
  runAction("action/accountsetting", {
    data: { action: "opt_out_profile" },
    message: "Saving Preference...",
    failed: () => {},
    // Reads the same preference that showHint() checks before it opens the box.
    proof: () => getPlayer().getProfileHintPreference(),
  }),
);

/**
 * The keys must be names that extra_data has too, because countAnew() walks through them and
 * subtracts name by name; a name missing there would give NaN. Event breeds are taken out of the
 * first number: 310 breeds with 40 from events count as 270.
 */
function countHunts(user: UserModel) {
  const mice = user.getUserMouseCollection();
  return {
    num_breeds_caught: mice.getNumBreedsCaught() - mice.getNumGroupBreedsCaught("event"),
    num_event_breeds_caught: mice.getNumEventMiceCaught(),
    total_mice_caught: mice.getTotalNumCatches(),
    num_horn_calls: user.get("num_active_turns"),
  };
}

/** Counts breeds, except for those that are only a prize. */
const countBreeds = (isWanted: (group: unknown) => boolean): number =>
  globals.objectFactory.mouseCollection
    .getRows()
    .filter(({ group, subgroup }) => subgroup !== "prize" && isWanted(group)).length;
