/*
 * Draws the labyrinth page from the current stats and answers taps on it with message boxes. A tap
 * on a door passes through showDoor, which picks a refusal, the hallway box or the exit box; a tap
 * on an item passes through showContainer. Buttons in those boxes post quest actions for the
 * labyrinth. Opening a door, retreating and using up a cube or scrambler ask for confirmation
 * first, while the lantern switches without a question. The handlers read this.stats when they
 * run, so they go by the stats of that moment.
 */
import { html } from "lit-html";
import { closeThen, showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import {
  type LabyrinthDoor,
  type LabyrinthLocationStats,
  readLabyrinth,
} from "#models/locationStats/labyrinth";
import type { OwnedItem } from "#models/ownedItem";
import {
  doorPicture,
  isAtDoors,
  labyrinth,
  sources,
} from "#templates/views/environment_stat/LabyrinthView";
import { showItem } from "#ui/itemBox";
import { link } from "#utils/link";
import { markup } from "#utils/markup";
import { confirmAction } from "#utils/NativeUIUtil";
import { getArticle } from "#utils/StringUtil";
import { forgottenTrapAdvice } from "#views/environment_stat/forgottenTrap";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";

const QUEST = "labyrinth";
const LANTERN = "labyrinth_lantern";
const FUEL = "labyrinth_lantern_fuel";
const CUBE = "labyrinth_scramble_doors_stat_item";
const SCRAMBLER = "labyrinth_scramble_clues_stat_item";
/**
 * The order here is the order in which content() hands the tools to the template. The lantern is
 * left out because it is passed separately, with its fuel.
 */
const TOOLS = [SCRAMBLER, FUEL, CUBE];
const FINDS = [
  "plate_of_fealty_crafting_item",
  "tech_power_core_crafting_item",
  "ancient_scholar_scroll_crafting_item",
  "infused_plate_crafting_item",
  "powercore_hammer_crafting_item",
  "sacred_scroll_crafting_item",
];

/**
 * The callback holds the action itself, so nothing is posted until the player agrees. Retreating
 * replaces the default "Yes" with "Reset".
 */
const confirm = (message: string, callback: () => void, confirm_btn_text = "Yes"): void =>
  confirmAction({ title: "Confirm", message, confirm_btn_text, callback });

/**
 * Serves both as the main button, spread over the item box of the fuel, and as an extra button
 * beside the action of the lantern, cube and scrambler.
 */
const store = (buttonHref: string | undefined) => ({
  buttonText: "General Store",
  buttonClassName: "gold small fluid",
  buttonHref,
});

/** A labyrinth of doors and hallways. A player who has gathered enough clues finds a way out. */
export class LabyrinthView extends HeadsUpDisplayView<LabyrinthLocationStats> {
  protected override readStats = readLabyrinth;
  /**
   * Keys are selectors, and each handler gets the tapped element. The look button scrolls to the
   * room after its own, or to the one before when none follows, so with two rooms it leads from
   * either to the other.
   */
  protected override taps = {
    ".door": ({ dataset }: HTMLElement) => this.showDoor(Number(dataset.doorid)),
    ".lookButton": ({ parentElement: room }: HTMLElement) =>
      (room?.nextElementSibling ?? room?.previousElementSibling)?.scrollIntoView({
        behavior: "smooth",
        block: "nearest",
      }),
    ".step": ({ dataset }: HTMLElement) =>
      showBox(undefined, dataset.news, { showCloseButton: true }),
    ".itemContainer": ({ dataset }: HTMLElement) => this.showContainer(dataset.itemtype ?? ""),
    ".retreatButton": () =>
      confirm(
        "Are you sure you want to leave? You will lose all clues and return to the start of the Labyrinth.",
        () =>
          this.postActionQuest("reset", QUEST, {
            success: () =>
              showBox("Success!", "You have returned to the entrance to the Labyrinth."),
            // A function, not a value, so that the stats are read when the proof is asked for. No
            // tiles is the state at the entrance.
            proof: () => this.stats.tiles_length === 0,
          }),
        "Reset",
      ),
  };

  protected override get spot() {
    return this.stats.tiles_length;
  }

  protected override content() {
    const trap = this.model.getTrap();
    // The lantern's entry is a copy with the fuel's quantity added, so the template gets both from
    // one object.
    return labyrinth({
      stats: this.stats,
      lantern: { ...this.owned(LANTERN), fuel: this.owned(FUEL).quantity },
      tools: TOOLS.map(this.owned),
      finds: FINDS.map(this.owned),
      advice: forgottenTrapAdvice(trap, trap.isArmedItemByType("forgotten_trinket")),
    });
  }

  protected override getTip() {
    return {
      title: "Labyrinth Compass",
      message: html`It's a magical compass! This device <b>absorbs clues</b> in the Labyrinth as you come across them.<br><br>Legend has it that, once <b>filled up</b> with at least <b>100 clues</b>, the compass will lead the traveller to one of many exits into a <b>lost and ancient place.</b><br><br>Be warned, failing to catch a mouse may lead you to a <b>dead end</b>!`,
    };
  }

  /**
   * Example: a door element with doorid "1" opens the box for doors[1]. A missing or malformed id
   * becomes NaN, which finds no door and so ends in a refusal box.
   */
  private showDoor(index: number): void {
    const { doors, position } = this.stats;
    const door = doors?.[index];
    // Without a list of doors there is nothing to refuse or open, so the tap does nothing. An
    // empty list goes on and gets a refusal.
    if (!doors) return;
    // The position has to be tested first, because a missing key means a locked door at the exit,
    // whereas in front of hallways the key "b" marks a door that leads nowhere.
    if (position === "exit") {
      if (door?.key) this.showExit(door);
      else
        showBox(
          "Locked Labyrinth Exit",
          "Your compass has not absorbed enough clues to unlock this exit door.",
        );
    } else if (!door || door.key === "b")
      showBox(
        "Broken Labyrinth Door",
        "This door doesn't lead anywhere. Maybe try a different one?",
      );
    else this.showHallway(door);
  }

  private showHallway(door: LabyrinthDoor): void {
    const { name } = door;
    showBox(
      "Labyrinth Door",
      html`${doorPicture(door)}Judging by the color and design of this door, ${getArticle(name)} <b>${markup(name)}</b> hallway must lie beyond!<br><br>This hallway may <b>contain clues</b> that your compass can <b>absorb.</b>`,
      this.opener(door, "Open Door", "Are you sure you want to open this door?"),
    );
  }

  /**
   * The notice about using up a key appears for doors with the code "n" alone; its name is taken
   * from the owned item.
   */
  private showExit(door: LabyrinthDoor): void {
    const city = globals.objectFactory.getEnvironment("ancient_city")?.get("name");
    const key = this.owned("labyrinth_hidden_chamber_key_stat_item").name;
    showBox(
      "Labyrinth Exit",
      html`
        ${doorPicture(door)}This door leads <b>out of the Labyrinth</b> and into <b>The ${markup(door.name)}</b> in <b>${markup(city)}</b><br><br>Once you leave, the Labyrinth will shift and change behind you.<b>The next time you return, the Labyrinth will not be the same.</b>
        ${door.code === "n" ? html`<br><br>Opening this door will use up a ${markup(key)}!` : ""}`,
      this.opener(door, "Take This Exit", "Are you sure you want to leave the Labyrinth?"),
    );
  }

  /**
   * Shared by hallway and exit doors: both post door_select with the door's key, and differ in the
   * wording of button and question. The proof looks at the position, which opening a door is
   * expected to change.
   */
  private opener({ key }: LabyrinthDoor, buttonText: string, question: string) {
    return {
      showCloseButton: true,
      buttonText,
      buttonClassName: "gold small fluid",
      buttonCallback: closeThen(() =>
        confirm(question, () =>
          this.postActionQuest("door_select", QUEST, {
            data: { door_key: key },
            proof: this.proofBy(({ position }) => position),
          }),
        ),
      ),
    };
  }

  /** Tells what an item is for and where to get more of it, and lets the player use it. */
  private showContainer(type: string): void {
    // The lantern, fuel, cube and scrambler have boxes of their own. Any other type, such as a
    // crafting find, gets a plain box with the text that sources holds for it, or none if it has
    // no entry.
    const item = this.owned(type);
    if (type === LANTERN) this.showLantern(item);
    else if (type === FUEL) showItem(item, store("#/shops/general"));
    else if (type === CUBE) this.offerCube(item);
    else if (type === SCRAMBLER) this.offerScrambler(item);
    else showItem(item, { more: sources[type] });
  }

  private showLantern(lantern: OwnedItem): void {
    const isLit = this.stats.lantern_active;
    const canSwitch = !isAtDoors(this.stats);
    // A player who owns a lantern is sent to the general store, and one without it to the
    // lantern's own shop page.
    const shop = lantern.quantity > 0 ? "#/shops/general" : link`#/shops/convertible/${lantern.id}`;
    // Away from the doors, a lit lantern offers a red "Extinguish" that posts light: false, and an
    // unlit one a green "Light" that posts light: true. At the doors the button carries the class
    // "disabled".
    showItem(lantern, {
      extraButtons: [store(shop)],
      buttonText: canSwitch && isLit ? "Extinguish" : "Light",
      buttonClassName: `small fluid ${!canSwitch ? "disabled" : isLit ? "red" : "green"}`,
      buttonCallback: closeThen(() =>
        this.postActionQuest("lantern_toggle", QUEST, {
          data: { light: !isLit },
          proof: this.proofBy(({ lantern_active }) => lantern_active),
        }),
      ),
    });
  }

  private offerCube(cube: OwnedItem): void {
    showItem(cube, {
      text: html`Don’t like the hallway doors at this intersection? Use a Shuffler’s Cube to shuffle them!<br><br>Using a cube will always present you with three doors from which to pick. You can use as many cubes as you like until you find the door you want!<br><br><strong>Note: Treasury doors cannot appear until you have collected 15 total clues.</strong>`,
      extraButtons: [store(link`#/shops/stat/${cube.id}`)],
      buttonText: "Shuffle",
      buttonClassName: `small fluid ${isAtDoors(this.stats) ? "green" : "disabled"}`,
      buttonCallback: this.scrambler(
        CUBE,
        "Are you sure you want to scramble these doors?",
        "doors_scramble",
        "With a grinding whirr, the hallway spins and changes. The old doors crumble to dust, and fresh doors tear out of the rock.",
      ),
    });
  }

  private offerScrambler(scrambler: OwnedItem): void {
    showItem(scrambler, {
      extraButtons: [store(link`#/shops/stat/${scrambler.id}`)],
      buttonText: "Recalibrate",
      buttonClassName: "small fluid green",
      buttonCallback: this.scrambler(
        SCRAMBLER,
        "Are you sure you want to recalibrate your compass?",
        "clues_scramble",
        "The compass has been recalibrated.",
      ),
    });
  }

  /** `type`: the item that is used up. */
  private scrambler(type: string, question: string, action: string, news: string) {
    // Returns the button's callback and posts nothing itself. The bag entry names the item by its
    // type with a change of -1, so one cube or one scrambler is spent per confirmed use.
    return closeThen(() =>
      confirm(question, () =>
        this.postActionQuest(action, QUEST, {
          bag: { [type]: -1 },
          success: () => showBox("Success!", news),
        }),
      ),
    );
  }
}
