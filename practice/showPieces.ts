/*
 * Renders a catalogue of interface pieces, each under its title and the import line to copy. It
 * first prepares the practice catalogue, a player and a few items in different states, and then
 * builds the list of samples from them. Message boxes are caught on their way to the screen and
 * put into the page instead. All this happens once, from top to bottom, while the module loads,
 * and a single render at the end shows the list.
 */
import { popupTitle } from "#ui/popupTitle";
import "../src/ui/theme.css";
import { html, render } from "lit-html";
import { Dispatcher, type MessageBoxOptions } from "#core/Dispatcher";
import { showBox } from "#core/screen/showBox";
import { lights } from "#drawings/kit";
import { globals } from "#globals";
import { costsOf } from "#models/cost";
import { DonationRewardModel } from "#models/DonationRewardModel";
import { ownedItem } from "#models/ownedItem";
import { readTeamEmblem } from "#models/TeamEmblem";
import river from "#scenes/queso_river";
import { dirigible } from "#templates/views/environment_stat/FloatingIslandsDirigibleView";
import { teamSigil } from "#templates/views/social/TeamSigilView";
import { advice } from "#ui/advice";
import { answers } from "#ui/answers";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { drawing, drawnTile, picture } from "#ui/art";
import { ask } from "#ui/ask";
import { CountdownView } from "#ui/CountdownView";
import { checkList, costLine, costList } from "#ui/cost";
import { diorama } from "#ui/diorama";
import { emptyPage } from "#ui/emptyPage";
import { choice, fixedField, form, textField } from "#ui/form";
import { gauge } from "#ui/gauge";
import { hunterRow, hunterTile } from "#ui/hunter";
import { itemRow, itemTile } from "#ui/item";
import { showItem, showItemSwitch } from "#ui/itemBox";
import { itemCell, itemCells } from "#ui/itemCell";
import { itemPage } from "#ui/itemPage";
import { linkRow } from "#ui/linkRow";
import { mouseTile } from "#ui/mouse";
import { lootTile } from "#ui/namedTile";
import { placeLinks } from "#ui/placeLinks";
import { priceTag } from "#ui/priceTag";
import { progressBar } from "#ui/progressBar";
import { showRewards } from "#ui/rewards";
import { row } from "#ui/row";
import { sceneFrame, sceneSign } from "#ui/scene";
import { shieldStatus } from "#ui/shieldStatus";
import { showPopup } from "#ui/showPopup";
import { brewButton, slotRow } from "#ui/slotRow";
import { favouriteStar } from "#ui/star";
import { statBar } from "#ui/statBar";
import { switchRow } from "#ui/switch";
import { TabsView } from "#ui/TabsView";
import { tabRow } from "#ui/tabRow";
import { tournamentTile } from "#ui/tournament";
import { parts, trapPart } from "#ui/trapPart";
import { upgradeRow } from "#ui/upgradeRow";
import { View } from "#ui/View";
import { withName } from "#ui/withName";
import { time } from "#utils/DateUtil";
import { formatShortHand } from "#utils/MathUtil";
import type { Content } from "#utils/markup";
import { GenericSearchView } from "#views/GenericSearchView";
import { MessageBoxView } from "#views/MessageBoxView";
import { MessageItemPopupView } from "#views/MessageItemPopupView";
import { MousePopupView } from "#views/MousePopupView";
import { PremiumShopRewardTileContainerView } from "#views/premium_shop/PremiumShopRewardTileContainerView";
import { MessageCorkboardView } from "#views/tasks/MessageCorkboardView";
import windmill from "~icons/wood/windmill";
import { givePracticeCatalogue, playerAt } from "../test/views/area_progress/playerAt";
import { drawShared, THINGS } from "../tools/drawings/things.ts";
import { donationRewards } from "./catalogue/donationRewards";
import { titles } from "./catalogue/titles";
import { unopened } from "./unopened";

/** The page with every piece that screens share, in all its states, beside the line that imports it. */
givePracticeCatalogue();
// Has to be set above the list of pieces. Their templates and views are built as the module runs,
// so a value set further down would come too late for any that reads it while being built.
globals.callbackurl = "/";
/**
 * The numbers are chosen to show both sides of a condition. 84 flour covers the cost of 60 in the
 * samples below, while 36 power charms cover a cost of 3 but not one of 50. The 15,730 pieces of
 * super brie give a number long enough to be worth shortening. Whoever changes an amount here
 * should look at the costs further down, or a sample may lose the state that it is there to show.
 */
const user = playerAt("windmill", {
  bait: "brie_cheese",
  items: {
    brie_cheese: 1204,
    grilled_cheese: 6,
    flour_stat_item: 84,
    power_trinket: 36,
    super_brie_cheese: 15_730,
  },
  user: { gold: 12_480 },
});
/**
 * The cheese that the player has armed as bait, so the arm button and the trap row get an item in
 * use.
 */
const brie = ownedItem(user, "brie_cheese");
/**
 * Owned but not armed: 6 pieces, against brie, which is armed, and cheddar, which the player
 * lacks. The three together give the arm button its different cases.
 */
const grilled = ownedItem(user, "grilled_cheese");
/**
 * Left out of the player's items on purpose of the samples: it shows how tiles, rows and buttons
 * look for something that the player doesn't have.
 */
const cheddar = ownedItem(user, "cheddar_cheese");
/**
 * Serves as an item that is no bait: it is looted and spent. Its 84 pieces are also the number
 * written by hand in the loot tile and in the progress bar "84 / 500", which don't follow a change
 * of the player's items.
 */
const flour = ownedItem(user, "flour_stat_item");
/**
 * Its tile gets a copy with the quantity replaced by the short text. The spread leaves this object
 * as it is, so the number itself remains available.
 */
const many = ownedItem(user, "super_brie_cheese");

/**
 * The samples of stats and of the item page need an object. If the catalogue has no such weapon,
 * the empty one lets the page go on, with nothing to tell about it.
 */
const weapon = globals.objectFactory.getItem("hot_tub_weapon")?.attributes ?? {};

/**
 * Looks a mouse up at the moment when a sample is built, so the practice catalogue has to be in
 * place by then. The samples use the same mouse in two looks, to compare them side by side.
 */
const findMouse = (type: string) => globals.objectFactory.getMouseByType(type);
/**
 * Shared by several samples, which add to it by spreading, as with `isOnline`, and so don't change
 * each other. The icon comes from the practice titles and is undefined if they have no "hero";
 * `titleType` is given separately and has to name the same title.
 */
const hunter = {
  sn_user_id: "wx_1",
  name: "Ada",
  titleIcon: titles.find(({ type }) => type === "hero")?.icon,
  titleType: "hero",
};

/**
 * Makes a drawing into an address that an image can load without any request. The drawing is
 * passed to `lights` first, and what that returns goes into the svg ahead of the drawing itself,
 * so both have to come from the same text.
 */
const drawnAddress = (name: string): string => {
  const drawn = drawShared(name);
  // An svg loaded as an image is a document of its own and needs the xmlns. The encoding is needed
  // because a bare "#" in the drawing would end the address and begin a fragment. The view box
  // runs from -6 to 106 in both directions, which leaves a margin of 6 around a drawing of 100 by
  // 100.
  return `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="-6 -6 112 112">${lights(drawn)}${drawn}</svg>`)}`;
};

/**
 * An airship with only a balloon and a sail. The sample beside it passes null instead, so the two
 * show a ship with chosen parts and one without any.
 */
const painted = {
  balloon: { type: "pirate", image: "/images/airship/balloon/pirate.svg" },
  sail: { type: "pirate", image: "/images/airship/sail/pirate.svg" },
};

/** The box that a function shows. */
function boxOf(show: () => void): HTMLElement {
  // Stays empty if `show` opens no box while it runs. The view is then made from empty options,
  // and the page still gets an element.
  let box: MessageBoxOptions = {};
  // Has to listen before `show` is called, since an event sent earlier would be missed. With
  // `once` the listener goes away after the first box, so a function that opens two in a row gives
  // only the first.
  Dispatcher.once("ui.showMessageBox", options => {
    box = options;
  });
  // The box has to be announced before this returns. One that came after a timer or a promise
  // would be too late, because the view is built on the next line.
  show();
  // Returns the element to be placed among the other samples, so that many boxes can be seen at
  // the same time, each in its own section.
  return new MessageBoxView(box).render().element;
}

/**
 * A view with hardly any content, for samples that show what surrounds a view: the popup and the
 * tabs. The tabs pass "card" to the constructor, while the popup passes nothing.
 */
class Sheet extends View {
  protected override content() {
    // The title is part of the view's own content, so the popup sample shows where a view puts it.
    // The same title appears when the view stands in a tab.
    return html`${popupTitle("Jet Stream")} Any view can stand here.`;
  }
}

/**
 * Gives a view only after half a second, so that the tab "All Adventures" can be watched while it
 * waits. Each call starts a new wait and makes a new view, which is created when the time is up
 * and not before.
 */
const later = () => new Promise<View>(done => setTimeout(() => done(new Sheet("card")), 500));

/**
 * One section of the page. The entries are plain data, and the render at the end treats them all
 * alike, so a new piece needs nothing but an entry in the list.
 */
interface Piece {
  title: string;
  /**
   * Text to read and copy, not code that runs. Nothing checks it against the real imports, so it
   * has to be changed by hand when a module moves or a name changes. It may hold several lines,
   * with "\n" between them, and the page's style keeps these breaks.
   */
  from: string;
  /**
   * The piece in its different states, shown one below the other in this order. An entry may be a
   * template or a finished element. An element can stand in only one place of a document, so a
   * sample that appears twice has to be built twice.
   */
  states: Content[];
}

/**
 * Every sample is built while this list is being evaluated, not when its section is drawn. The
 * constants that it uses therefore have to be defined above it, and an error thrown by one sample
 * stops the module before anything is rendered. Sections appear in the order of the entries.
 */
const pieces: Piece[] = [
  {
    title: "Item: a tile",
    from: 'import { itemTile } from "#ui/item";',
    states: [
      html`<div class="card tiles">
        ${itemTile(brie, { href: "#" })}
        ${itemTile({ ...many, quantity: formatShortHand(many.quantity) }, { data: { type: many.type } })}
        ${itemTile({ ...grilled, quantity: "x3" }, { class_name: "active" })}
        ${itemTile(cheddar)}
        ${itemTile(flour, { class_name: "missing" })}
      </div>`,
    ],
  },
  {
    title: "Item: tiles with their names, in a row",
    from: 'import { withName } from "#ui/withName";',
    states: [
      html`<div class="card tileRow">
        ${[brie, cheddar, flour].map(item => withName(itemTile(item), item.name))}
      </div>`,
    ],
  },
  {
    title: "Item: a tile that says its name when it is tapped",
    from: 'import { lootTile, nameTaps } from "#ui/namedTile";',
    states: [
      html`<div class="card tiles">
        ${lootTile({ type: "flour_stat_item", quantity: 84 })}
        ${lootTile({ type: "brie_cheese", quantity: 12, boosts: [{ thumbnail: grilled.thumbnail ?? "" }] })}
      </div>`,
    ],
  },
  {
    title: "Items with their names, side by side",
    from: 'import { itemCell, itemCells } from "#ui/itemCell";',
    states: [
      html`<div class="card">
        ${itemCells([
          itemCell(brie, { data: { type: brie.type } }),
          itemCell(grilled, { text: "Available!" }),
          itemCell({ ...cheddar, quantity: 0 }, { mark: "done" }),
        ])}
      </div>`,
    ],
  },
  {
    title: "Item: in short",
    from: 'import { showPopup } from "#ui/showPopup";\nimport { MessageItemPopupView } from "#views/MessageItemPopupView";',
    states: [
      boxOf(() => {
        // The lookup may find nothing, and the popup needs a model. Without one no popup is shown,
        // and `boxOf` makes its box from empty options.
        const model = globals.objectFactory.getItem("flour_stat_item");
        if (model) showPopup(new MessageItemPopupView({ model, quantity: 12_345 }));
      }),
    ],
  },
  {
    title: "Item: a row",
    from: 'import { itemRow } from "#ui/item";',
    states: [
      itemRow(grilled, { class_name: "card", href: "#", side: armButton(grilled) }),
      html`<div class="card">
        ${itemRow(brie, { side: armButton(brie) })}
        ${itemRow(cheddar, { class_name: "disabled", side: armButton(cheddar) })}
        ${itemRow(flour, { text: "Hunt mice to loot this item, then trade it in batches of 60 to buy Grilled Cheese" })}
      </div>`,
    ],
  },
  {
    title: "A row of anything else",
    from: 'import { row } from "#ui/row";',
    states: [
      row(drawnTile(windmill), "Windmill", {
        class_name: "card",
        text: "Its sails have stood still for days.",
        side: aquaButton({ text: "Oil", class_name: "gold small" }),
        below: progressBar(3, 10),
      }),
    ],
  },
  {
    title: "Mice",
    from: 'import { mouseTile } from "#ui/mouse";\nimport { showMouse } from "#views/mouse/showMouse";',
    states: [
      html`<div class="card tiles">
        ${mouseTile(findMouse("grey"), { count: 12 })}
        ${mouseTile(findMouse("clover"), { mark: "done" })}
        ${mouseTile(findMouse("captain_croissant"), { look: "grey", mark: "locked" })}
        ${mouseTile(findMouse("captain_croissant"), { look: "silhouette" })}
      </div>`,
      boxOf(() =>
        showPopup(
          new MousePopupView({
            mouseType: "captain_croissant",
            locations: ["windmill", "harbour"],
          }),
        ),
      ),
    ],
  },
  {
    title: "What is wrong with the trap here",
    from: 'import { advice } from "#ui/advice";',
    states: [
      advice(false, { text: "Arm a Draconic Trap in this area!", href: "#/inventory/hint/weapon" }),
      advice({ text: "No bait armed!", button: "Arm it!", class_name: "baitButton" }),
    ],
  },
  {
    title: "Places",
    from: 'import { placeLinks } from "#ui/placeLinks";',
    states: [
      html`<div class="card">${placeLinks(globals.objectFactory.environmentCollection.models.slice(0, 6).map(place => place.attributes))}</div>`,
    ],
  },
  {
    title: "Hunters",
    from: 'import { hunterRow, hunterTile } from "#ui/hunter";',
    states: [
      hunterRow(
        { ...hunter, isOnline: true },
        {
          class_name: "card",
          text: "Last active: 3 hours ago",
          side: aquaButton({ text: "Add", class_name: "small green" }),
        },
      ),
      html`<div class="card tiles">
        ${["novice", "hero", "grand_duke", "elder"].map((titleType, id) =>
          hunterTile({ sn_user_id: `wx_${id}`, name: titleType, titleType }),
        )}
        ${hunterTile({ sn_user_id: "wx_2", name: "Maximilian" })}
      </div>`,
    ],
  },
  {
    title: "Empty page",
    from: 'import { emptyPage } from "#ui/emptyPage";',
    states: [emptyPage("No Friends", { text: "Go find some friends!" })],
  },
  {
    title: "What hunters share and win",
    from: 'import gift from "~icons/things/gift";',
    states: [
      html`<div class="card tiles">${Object.keys(THINGS).map(
        name => html`<span class="thing">${picture(drawnAddress(name))}${name}</span>`,
      )}</div>`,
    ],
  },
  {
    title: "Hunters: an answer, a favourite",
    from: 'import { answers } from "#ui/answers";\nimport { favouriteStar } from "#ui/star";',
    states: [
      ...[undefined, "Accepted"].map(given =>
        hunterRow(hunter, {
          class_name: "card",
          side: favouriteStar(given !== undefined, hunter.name),
          below: answers({
            given,
            buttons: given
              ? []
              : [
                  { text: "Decline", class_name: "declineButton red" },
                  { text: "Accept", class_name: "acceptButton green" },
                ],
          }),
        }),
      ),
    ],
  },
  {
    title: "A cork board",
    from: 'import { MessageCorkboardView } from "#views/tasks/MessageCorkboardView";',
    states: [
      boxOf(() =>
        showPopup(
          new MessageCorkboardView({
            type: "team",
            model: [
              {
                message_id: "1",
                sn_user_id: "wx_2",
                name: "Maximilian",
                create_date_formatted: "Yesterday",
                body: "Who has the cheese?",
                can_delete: false,
              },
            ],
          }),
        ),
      ),
    ],
  },
  {
    title: "A team's emblem",
    from: 'import { teamSigil } from "#templates/views/social/TeamSigilView";',
    states: [
      html`<div class="card tiles">
        ${teamSigil(
          readTeamEmblem({
            background: { colour: 10 },
            middle: { type: "half", colour: 9 },
            sigil: { type: "fox-head", colour: 6 },
          }),
        )}
        ${teamSigil(
          readTeamEmblem({
            background: { colour: 14 },
            middle: { type: "wave", colour: 0 },
            sigil: { type: "raven", colour: 3 },
          }),
        )}
        ${teamSigil(readTeamEmblem({ background: { colour: 4 }, sigil: { type: "none", colour: 3 } }))}
      </div>`,
    ],
  },
  {
    title: "Tournaments and trains",
    from: 'import { tournamentTile } from "#ui/tournament";',
    states: [html`<div class="card tiles">${["basic", "train"].map(tournamentTile)}</div>`],
  },
  {
    title: "An airship",
    from: 'import { dirigible } from "#templates/views/environment_stat/FloatingIslandsDirigibleView";',
    states: [
      html`<div class="card tiles">
        ${dirigible({ airship: null, width: 140, animate: true })}
        ${dirigible({ airship: painted, width: 100, is_vault_island: true })}
      </div>`,
    ],
  },
  {
    title: "About an item",
    from: 'import { showItem, showItemSwitch } from "#ui/itemBox";',
    states: [
      boxOf(() => showItem(flour)),
      boxOf(() =>
        showItemSwitch(ownedItem(user, "wild_tonic_stat_item"), {
          isOn: false,
          // Does nothing, so the switch can be tapped here without a change to the player. The
          // same goes for the empty callbacks of the questions and of the search below.
          toggle: () => {},
          buy: { buttonHref: "#" },
        }),
      ),
    ],
  },
  {
    title: "What a component is worth",
    from: 'import { statBar } from "#ui/statBar";',
    states: [
      html`<div class="card">${statBar(weapon)}</div>`,
      html`<div class="card">${statBar(weapon, { stats: ["power", "power_bonus", "luck"], isSmall: true })}</div>`,
    ],
  },
  {
    title: "Button",
    from: 'import { aquaButton } from "#ui/aqua_button";',
    states: [
      html`<div class="card bars">
        <p>A grey button is dead: its taps do nothing.</p>
        ${aquaButton({ text: "Upgrade", class_name: "gold medium fluid" })}
        ${aquaButton({ text: "Upgrade", class_name: "disabled medium fluid" })}
        <p>With the class "disabled explains" it looks the same, and its tap tells the player why it is grey.</p>
        ${aquaButton({ text: "Upgrade", class_name: "disabled explains medium fluid" })}
      </div>`,
    ],
  },
  {
    title: "Arm button",
    from: 'import { armButton, armOrDisarm } from "#ui/armButton";',
    states: [
      html`<div class="card buttons">
        ${armButton(grilled)} ${armButton(brie)} ${armButton(cheddar)} ${armButton(brie, { staysArmed: true })}
      </div>`,
    ],
  },
  {
    title: "A part of the trap that matters",
    from: 'import { brewButton, slotRow } from "#ui/slotRow";',
    states: [
      html`<div class="card">
        ${slotRow(brie, { slot: "bait", kind: "cheese", canChoose: true, tip: "brie" })}
        ${slotRow(undefined, { slot: "trinket", kind: "power charm", canChoose: true })}
        ${slotRow(grilled, { slot: "bait", kind: "cheese", buttons: brewButton(flour) })}
      </div>`,
    ],
  },
  {
    title: "A place",
    from: 'import { gauge } from "#ui/gauge";\nimport { sceneFrame, sceneSign } from "#ui/scene";\nimport river from "#scenes/queso_river";',
    states: [
      sceneFrame([drawing(river({ pump: 2 })), sceneSign("Pump level 2")]),
      sceneFrame([drawing(river({ pump: 7 })), sceneSign("Pump level 7", progressBar(3, 10))]),
      sceneFrame([drawing(river()), gauge(-30, "120 kPa", { from: -90, to: 90, ends: [0, 400] })]),
    ],
  },
  {
    title: "Things in a landscape",
    from: 'import { diorama } from "#ui/diorama";',
    states: [
      sceneFrame([
        drawing(river()),
        diorama([
          [windmill, 20, 30, 5],
          [windmill, 50, 10, 9],
        ]),
      ]),
    ],
  },
  {
    title: "The trap",
    from: 'import { shieldStatus } from "#ui/shieldStatus";\nimport { parts, trapPart } from "#ui/trapPart";',
    states: [
      html`<div class="card tiles">
        ${trapPart("bait", user.getTrap().getBait())} ${parts.map(part => trapPart(part, undefined))}
      </div>`,
      html`<div class="card">${[9_999_999, 3600, 0].map(shieldStatus)}</div>`,
    ],
  },
  {
    title: "Found things",
    from: 'import { addUp, showRewards } from "#ui/rewards";',
    states: [
      boxOf(() =>
        showRewards("You open the chest and find:", [
          ["gold_stat_item", 2500],
          ["brie_cheese", 5],
          ["power_trinket", 1],
        ]),
      ),
      boxOf(() =>
        showRewards("You crafted:", [["grilled_cheese", 3]], {
          extraButtons: [
            { buttonText: "View Item", buttonHref: "#", buttonClassName: "green medium fluid" },
          ],
        }),
      ),
    ],
  },
  {
    title: "A message",
    from: 'import { showBox } from "#core/screen/showBox";',
    states: [boxOf(() => showBox("Hmm.", "The windmill needs wind first."))],
  },
  {
    title: "A question",
    from: 'import { ask } from "#ui/ask";',
    states: [
      boxOf(() =>
        ask(
          "Leave Team",
          "Are you sure you wish to leave your team?",
          { yes: "Confirm" },
          () => {},
        ),
      ),
      boxOf(() =>
        ask(
          "Treasure Maps",
          "Decline this treasure map invite?",
          { yes: "Decline", yesClassName: "red medium fluid", no: "Cancel" },
          () => {},
        ),
      ),
    ],
  },
  {
    title: "A popup",
    from: 'import { popupTitle } from "#ui/popupTitle";\nimport { showPopup } from "#ui/showPopup";',
    states: [boxOf(() => showPopup(new Sheet()))],
  },
  {
    title: "Tabs",
    from: 'import { TabsView } from "#ui/TabsView";\nimport { tabRow } from "#ui/tabRow";',
    states: [
      new TabsView([
        { name: "current", title: "Current", view: () => new Sheet("card") },
        { name: "browser", title: "All Adventures", view: later },
      ]).element,
      html`<div class="parchment">${tabRow(
        [
          { name: "a", title: "Details" },
          { name: "b", title: "Prizes" },
          { name: "c", title: "Teams" },
        ],
        "b",
      )}</div>`,
    ],
  },
  {
    title: "A search",
    from: 'import { openPicker } from "#controllers/openPicker";',
    states: [
      html`<div class="parchment" style="margin-inline: -0.9rem">${
        new GenericSearchView({
          data: [brie, grilled, flour].map(({ name = "", thumbnail, quantity }) => ({
            key: name,
            thumbnail,
            quantity,
          })),
          callback: () => {},
          autofocus: false,
        }).render().element
      }</div>`,
    ],
  },
  {
    title: "Progress",
    from: 'import { progressBar } from "#ui/progressBar";',
    states: [
      html`<div class="card bars">
        ${progressBar(0.3)}
        ${progressBar(84, 500, { text: "84 / 500" })}
        ${progressBar(3, 10, { steps: 10 })}
        ${progressBar(62, 100, { text: "62 %", marks: [35, 80] })}
      </div>`,
    ],
  },
  {
    title: "Products",
    from: 'import { priceTag } from "#ui/priceTag";\nimport { PremiumShopRewardTileContainerView } from "#views/premium_shop/PremiumShopRewardTileContainerView";',
    states: [
      html`<p class="card">${priceTag("CA$4.99")}</p>`,
      new PremiumShopRewardTileContainerView(
        [
          {
            donation_rewards: donationRewards
              .slice(0, 7)
              .map(product => new DonationRewardModel(product)),
            ribbons: { "500sb": "Most Popular!" },
            wide: "sb_gift_basket",
          },
        ],
        "part",
      ).render().element,
    ],
  },
  {
    title: "A countdown",
    from: 'import { CountdownView } from "#ui/CountdownView";',
    states: [
      html`<p class="card">The Grove closes in ${new CountdownView().to(time() + 7265)}</p>`,
    ],
  },
  {
    title: "Costs",
    from: 'import { costsOf } from "#models/cost";\nimport { checkList, costLine, costList } from "#ui/cost";',
    states: [
      html`<div class="card">${costList(costsOf(user, { gold_stat_item: 2000, flour_stat_item: 60, power_trinket: 50 }), { showsOwned: true })}</div>`,
      html`<p class="card">Costs ${costsOf(user, { flour_stat_item: 60 }).map(cost => costLine(cost))}</p>`,
      html`<div class="card">${checkList("Cost", costsOf(user, { flour_stat_item: 60, power_trinket: 3 }))}</div>`,
    ],
  },
  {
    title: "What the player builds",
    from: 'import { upgradeRow } from "#ui/upgradeRow";',
    states: [false, true].map(isDone =>
      upgradeRow({
        image: drawnTile(windmill),
        name: "Longer Sails",
        description: "They turn in any wind.",
        costs: costsOf(user, { gold_stat_item: 2000, flour_stat_item: 60 }),
        isDone,
        side: isDone ? "Built" : aquaButton({ text: "Build", class_name: "gold small" }),
      }),
    ),
  },
  {
    title: "Item: a page",
    from: 'import { itemPage } from "#ui/itemPage";',
    states: [itemPage(weapon, html`<p>You own 1 of these.</p>`)],
  },
  {
    title: "Form",
    from: 'import { choice, fixedField, focusMistake, form, readForm, textField } from "#ui/form";',
    states: [
      html`<div class="card">${form(
        html`
          ${textField({ label: "Username", name: "username", autocomplete: "username", value: "willa_f" })}
          ${textField({ label: "New Password", name: "new_password", autocomplete: "new-password", mistake: "It has to be longer." })}
          ${fixedField({ label: "Email", value: "willa@example.com", button: { text: "Change", class_name: "green small" } })}
          ${choice({ label: "Country", name: "country", options: { ca: "Canada", nz: "New Zealand" }, value: "nz" })}`,
        { text: "Save", class_name: "gold medium fluid" },
      )}</div>`,
    ],
  },
  {
    title: "Links",
    from: 'import { linkRow } from "#ui/linkRow";',
    states: [
      html`<nav class="card">
        ${linkRow({ href: "#", text: "Cheese Shoppe", image: itemTile(brie) })}
        ${linkRow({ href: "#", text: "Account Status", caption: "Your account is in good standing." })}
      </nav>`,
    ],
  },
  {
    title: "Switch",
    from: 'import { switchRow } from "#ui/switch";',
    states: [
      html`<div class="card">
        ${switchRow({ label: "Hunter's Horn", isOn: true })} ${switchRow({ label: "Music", isOn: false })}
        ${switchRow({ label: "Newsletter", isOn: false, isDisabled: true })}
      </div>`,
    ],
  },
];

// Makes one button for each key of `unopened`, so a view added there appears here without a
// change. The name goes into the query, which has to stand before the "#": text after it would
// belong to the fragment and not be found as a parameter. This has to run before the render below,
// which reads the list only once.
pieces.push({
  title: "Views that nothing in the game opens",
  from: "practice/unopened.ts",
  states: [
    html`<div class="card views">
      ${Object.keys(unopened).map(name =>
        aquaButton({
          text: name,
          class_name: "brown small fluid",
          href: `/?view=${name}#/camp`,
        }),
      )}
    </div>`,
  ],
});

// Draws the whole list at once, each piece as a section with its title, its import line and its
// states. The style lets the page scroll and its text be selected, so that import lines can be
// copied. The colours of sky, hills and ground are set on `main` as custom properties, which the
// samples inside it inherit. Columns are 32rem wide, and as many stand side by side as the window
// holds.
render(
  html`
    <style>
      html, body { height: auto; overflow: auto; user-select: text; }
      main { --sky-high: #6db4dc; --sky-low: #f4efcf; --hill-far: #a9c9a0; --hill-near: #8fb956; --ground: #5f8f35; }
      main { display: grid; grid-template-columns: repeat(auto-fill, 32rem); }
      section { display: grid; gap: 0.9rem; align-content: start; padding: 1rem 0.9rem; }
      section > h2 { color: #f3e3c0; }
      pre { margin: 0; white-space: pre-wrap; overflow-wrap: anywhere; color: #d9a441; font-size: 1.05rem; }
      .messageBoxView { justify-self: center; margin: 1.2rem 0 0.4rem; }
      .thing { display: grid; justify-items: center; font-size: 1rem; }
      .bars, .views { display: grid; gap: 1rem; }
      .tiles { display: flex; flex-wrap: wrap; gap: 1.2rem; align-items: center; }
      .buttons { display: grid; grid-template-columns: repeat(4, auto); gap: 1rem; align-items: center; }
    </style>
    <main>
      ${pieces.map(({ title, from, states }) => html`<section><h2>${title}</h2><pre>${from}</pre>${states}</section>`)}
    </main>
  `,
  document.body,
);
