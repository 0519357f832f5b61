/*
 * Decides what the page of an inventory item shows beyond the basics, and what its button does.
 * kindOf looks an item up in the KINDS table, and the entry it finds describes the button, facts
 * and obstacles from the item and the user. An entry may also have an action for the button and a
 * part that is loaded on demand. Arming buttons come from armButton, while the buttons made by
 * action rely on the entry's act. Weapons and skins have functions of their own because their
 * notes depend on the rest of the inventory or trap.
 */
import { html, nothing } from "lit-html";
import { askHere } from "#core/screen/currentScreen";
import { globals } from "#globals";
import { eventsOf } from "#models/EventData";
import type { ItemModel } from "#models/ItemModel";
import { readCalibrator } from "#models/KingsCalibrator";
import { readBirthdayCake } from "#models/MagicalBirthdayCake";
import { missingTitle } from "#models/missingTitle";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import type { ItemNotes } from "#templates/views/inventory/InventoryItemView";
import { aquaButton, type ButtonData } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { linkRow } from "#ui/linkRow";
import type { View } from "#ui/View";
import { DAY } from "#utils/DateUtil";
import { numberFormat } from "#utils/MathUtil";
import { markup, plainText } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import { playShowdown, playShuffle } from "#views/environment_stat/playGame";
import { chooseAndOpen, isBarred } from "#views/inventory/chooseAndOpen";
import { readMessage } from "#views/inventory/readMessage";

/**
 * The additions for one sort of item. describe works synchronously from what the client already
 * holds, while part may wait for a server reply or for the code of a view.
 */
export interface Kind {
  describe: (item: ItemModel, user: UserModel) => ItemNotes;
  /** Runs when the button "actionButton" is tapped. */
  act?: (item: ItemModel, user: UserModel) => void;
  /** Further content that only these items have. If the server doesn't answer, there is no page. */
  part?: (item: ItemModel, user: UserModel) => Promise<View | undefined>;
}

/** The button that arms the item, or takes it off. */
const arming = (
  item: ItemModel,
  user: UserModel,
  options?: Parameters<typeof armButton>[1],
): Pick<ItemNotes, "button"> => ({
  button: armButton(ownedItem(user, item.get("type")), options),
});

/**
 * Gives the button the class that ties it to the entry's act. Callers have to pass a class_name,
 * because a missing one would be written into the class list as the word "undefined".
 */
const action = (button: ButtonData) =>
  aquaButton({ ...button, class_name: `actionButton medium fluid ${button.class_name}` });

/** Items that open a game, with the event during which it can be played. */
const GAMES: Record<string, { play: () => void; event?: string } | undefined> = {
  "2014_spooky_shuffle_admission_ticket_stat_item": {
    play: playShuffle,
    event: "spooky_shuffle",
  },
  "2014_throwable_snowball_stat_item": { play: playShowdown },
};

/**
 * Adds nothing, yet differs from a missing entry: collectibles and map pieces get a page this way,
 * whereas an item without an entry has none.
 */
const plain: Kind = { describe: () => ({}) };
const describeMessage: Kind["describe"] = item => ({
  button: action({ text: plainText(item.get("buttonText") || "Use"), class_name: "green" }),
});

/** An item's own type or its classification → what its page adds. Any other item has no page. */
const KINDS: Record<string, Kind | undefined> = {
  bait: {
    // One quantity feeds both the noun and the count, so that the two agree.
    describe: (item, user) => {
      const quantity = user.getInventory().getNumOfItem(item.get("item_id"));
      return {
        ...arming(item, user),
        noun: pluralize("piece", quantity),
        count: numberFormat(quantity),
      };
    },
  },
  trinket: {
    describe: (item, user) => ({
      ...arming(item, user),
      hasStats: true,
      facts: html`<p class="caption">Consumed Upon: <b>${markup(item.get("consume_method"))}</b></p>`,
    }),
  },
  base: {
    describe: (item, user) => ({ ...arming(item, user, { staysArmed: true }), hasStats: true }),
  },
  weapon: { describe: describeWeapon },
  skin: { describe: describeSkin },
  convertible: {
    describe: (item, user) => {
      const { action_verb, is_single_open } = item.attributes;
      // Whole days only: seconds worth 2.9 days give 2, and less than one day gives 0, which
      // leaves the shield panel out.
      const days = Math.floor(item.get("golden_shield_seconds") / DAY);
      const hasSome = user.getInventory().hasItem(item.get("item_id"));
      // Being barred is checked before ownership, so a barred item has a blue button even when the
      // player has none of it. Otherwise the button is green with at least one in the inventory
      // and disabled without.
      return {
        button: action({
          text: plainText(`${action_verb || "Open"}${is_single_open ? " Now" : ""}`),
          class_name: isBarred(item, user) ? "blue" : hasSome ? "green" : "disabled",
        }),
        facts:
          days > 0
            ? html`<p class="panel shield">Lucky Golden Shield: <b>${days} days</b></p>`
            : nothing,
      };
    },
    act: chooseAndOpen,
  },
  stat: {
    // Three cases: an item that isn't in GAMES has no button, a game without an event can be
    // played at any time, and a game with one needs that event among the user's current events.
    // The snowball is of the second sort, the shuffle ticket of the third.
    describe: (item, user) => {
      const game = GAMES[item.get("type")];
      const isOn = game && (!game.event || eventsOf(user)[game.event]);
      return { button: isOn ? action({ text: "Play!", class_name: "gold" }) : undefined };
    },
    // Items without a game share this entry, so the lookup may find nothing, and then nothing
    // happens.
    act: item => GAMES[item.get("type")]?.play(),
  },
  eggstreme_eggscavation_shovel_stat_item: {
    describe: () => ({
      button: aquaButton({
        text: "Play!",
        class_name: "gold medium fluid",
        href: "#/tasks/zurerirori",
      }),
    }),
  },
  collectible: plain,
  map_piece: plain,
  crafting_item: {
    describe: () => ({
      button: aquaButton({ text: "Crafting", class_name: "gold medium fluid", href: "#/crafting" }),
    }),
  },
  message_item: { describe: describeMessage, act: readMessage },
  magical_birthday_cake_message_item: {
    describe: () => ({ noun: false }),
    part: async () => {
      // The reply is awaited before the view's code is imported, so a request that brings no reply
      // costs no further download and yields undefined, which means no page.
      const reply = await askHere("get/magicalbirthdaycake/me", { read: readBirthdayCake });
      if (!reply) return undefined;
      const { InventoryMagicalBirthdayCakeView } = await import(
        "#views/inventory/InventoryMagicalBirthdayCakeView"
      );
      return new InventoryMagicalBirthdayCakeView(reply);
    },
  },
  kings_calibrator_message_item: {
    describe: () => ({ noun: false }),
    // Works like the cake's part, except that the view takes the calibrator out of the reply
    // instead of the whole reply.
    part: async () => {
      const reply = await askHere("get/kingscalibrator/me", { read: readCalibrator });
      if (!reply) return undefined;
      const { InventoryKingsCalibratorView } = await import(
        "#views/inventory/InventoryKingsCalibratorView"
      );
      return new InventoryKingsCalibratorView(reply.calibrator);
    },
  },
  torn_page: {
    describe: () => ({ noun: false }),
    // Needs no request of its own here: the view gets the item, and just its code is loaded late.
    part: async item => {
      const { TornPageView } = await import("#views/inventory/TornPageView");
      return new TornPageView(item);
    },
  },
  potion: {
    describe: () => ({ noun: "of these potions." }),
    part: async (model, user) => {
      const { InventoryPotionRecipeListView } = await import(
        "#views/inventory/InventoryPotionRecipeListView"
      );
      return new InventoryPotionRecipeListView({ model, user });
    },
  },
};

/**
 * The type goes first, so that a single item can depart from its classification. The shovel, for
 * example, has an entry under its own type, which would win over "stat". An item found under
 * neither key gives undefined.
 */
export const kindOf = (item: ItemModel): Kind | undefined =>
  KINDS[item.get("type")] ?? KINDS[item.get("classification")];

function describeWeapon(item: ItemModel, user: UserModel): ItemNotes {
  const { item_id, power_type_name } = item.attributes;
  const skins = item.getSkins();
  // A title that is still missing does two things below: it disables the arm button and supplies
  // the obstacle that explains why. When it is undefined, both fall away.
  const title = missingTitle(user, item);
  // Counts the sorts of skin owned, not the pieces: with three skins for the weapon and five
  // copies of one of them, the line reads 1 / 3.
  const owned = skins.filter(type => user.getInventory().hasItemByType(type)).length;
  return {
    ...arming(item, user, { staysArmed: true, isDisabled: title !== undefined }),
    subtitle: power_type_name && html`${markup(power_type_name)} Type Weapon`,
    obstacle:
      title &&
      html`Only hunters with the title <b>${markup(title)}</b> and above can arm this item.`,
    hasStats: true,
    facts:
      skins.length > 0
        ? html`
          <div class="skins panel">
            ${linkRow({
              href: `#/list/skins/${item_id}`,
              text: `You own ${owned} / ${skins.length} skins for this trap`,
            })}
          </div>`
        : nothing,
  };
}

function describeSkin(item: ItemModel, user: UserModel): ItemNotes {
  const { component_type, marketing_text } = item.attributes;
  // The skin has to belong to the weapon that is armed now; owning that weapon isn't enough.
  // Without an armed weapon the right side is undefined, and a skin that names its weapon doesn't
  // fit.
  const fits = component_type === user.getTrap().getWeapon()?.get("type");
  const weapon = globals.objectFactory.getItem(component_type, "weapon")?.get("name");
  const requirement = html`Requires <b>${markup(weapon)}</b> to be armed.`;
  // The same requirement is shown either way, as a plain fact when it is met and as an obstacle
  // beside a disabled button when it isn't.
  return {
    ...arming(item, user, { isDisabled: !fits }),
    subtitle: "Trap Skin",
    description: marketing_text,
    ...(fits ? { facts: html`<p class="caption">${requirement}</p>` } : { obstacle: requirement }),
  };
}
