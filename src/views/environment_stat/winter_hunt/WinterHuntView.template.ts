/*
 * Draws a winter hunt place from one data object: the ways out, the scene, the machines, the
 * stocks, the golems and the baits. `winterHunt` chooses the parts by area. The scene and the
 * machines read `game`, a snapshot, whereas the stocks read the current `stats`, so the two can
 * differ for a moment after a hunt. Forges and cannons are first turned into `Maker` objects,
 * which `makers` then draws alike. The markup handles no taps itself: class names and data
 * attributes are what the view's handlers look for, so both sides must change together.
 */
import { html, nothing, svg, type TemplateResult } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import { globals } from "#globals";
import {
  type Golem,
  look,
  type WinterHuntLocationStats,
  warningsOf,
} from "#models/locationStats/winter_hunt";
import type { OwnedItem } from "#models/ownedItem";
import fortress from "#scenes/winter_hunt_fortress";
import grove from "#scenes/winter_hunt_grove";
import workshop from "#scenes/winter_hunt_workshop";
import { golemFigure } from "#templates/views/environment_stat/winter_hunt/WinterHuntGolemView";
import { advice } from "#ui/advice";
import { aquaButton } from "#ui/aqua_button";
import { drawing, pictureOf } from "#ui/art";
import { diorama, type Standing } from "#ui/diorama";
import { itemTile } from "#ui/item";
import { helpLink } from "#ui/placePieces";
import { progressBar } from "#ui/progressBar";
import { sceneFrame, sceneSign } from "#ui/scene";
import { itemWithName } from "#ui/withName";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import { ucfirst } from "#utils/StringUtil";
import {
  BELL,
  CINNAMON,
  HAILSTONE,
  HAT,
  SCARF,
  SHARD,
  SPIRIT,
} from "#views/environment_stat/winter_hunt/WinterHuntUtil";
import "./WinterHuntView.css";

/**
 * A record of the place as the scene shows it. Without `shieldBefore` the shield counts as neither
 * grown nor damaged.
 */
export interface Game extends WinterHuntLocationStats {
  /** The shield's value in percent before the last hunt, if it has changed. */
  shieldBefore?: number;
}

interface WinterHunt {
  area: string;
  stats: WinterHuntLocationStats;
  /**
   * Its identity matters as well as its content: the scene uses the object as a key, so a fresh
   * copy restarts the animations.
   */
  game: Game;
  /**
   * Types of the machines whose switch is under way, such as "head" or "snow"; they get
   * `aria-busy`.
   */
  busy: ReadonlySet<string>;
  /** The address of the boss's picture. */
  boss?: string;
  golems: Golem[];
  /** The slot of the golem that has just set out. */
  departed: number | undefined;
  /**
   * Looks up an item by its type, with the number that the player has.
   */
  item: (type: string) => OwnedItem;
  parts: OwnedItem[];
  /**
   * Undefined while no standard bait is chosen; a button to choose one then takes its place.
   */
  standardBait: OwnedItem | undefined;
  pecorini: OwnedItem[];
}

/**
 * Holds no data, so one template serves every drawing. The wire sags between its ends, and the
 * middle lamp of each three hangs lower to follow it: x = 24, 55, 86 get y = 17, 22, 17.
 */
const festiveLight = html`
  <svg class="festiveLight" viewBox="0 0 330 200" preserveAspectRatio="xMidYMin slice" aria-hidden="true">
    <path d="M0 4q55 30 110 0 55 30 110 0 55 30 110 0" />
    ${[24, 55, 86, 134, 165, 196, 244, 275, 306].map(
      (x, index) => svg`<circle cx=${x} cy=${index % 3 === 1 ? 22 : 17} r="3.4" />`,
    )}
  </svg>`;

export function winterHunt(data: WinterHunt): TemplateResult {
  const { area, stats, golems, parts, item } = data;
  // The land is split off so that the festive light can go between it and the things in front. In
  // the grove and the workshop `things` is empty.
  const [land, ...things] = scene(data);
  // A price is passed to `costly` just where the item is spent: cinnamon in the workshop,
  // hailstones in the fortress. Elsewhere it is undefined and no "a hunt" note appears. With a
  // cost of 10 and 7 in stock, the note is "10 a hunt" and the class "missing", which wins over
  // "active".
  return html`
    <nav class="ways acrossColumns">
      ${
        stats.is_new_years
          ? aquaButton({ text: "New Year", class_name: "newYearsButton small fluid gold" })
          : nothing
      }
      ${aquaButton({ text: "Explore the Taiga", class_name: "travelButton small fluid blue" })}
    </nav>
    ${sceneFrame([land, stats.is_fuel_enabled ? festiveLight : nothing, ...things, helpLink])}
    ${warnings(stats)}
    ${area === "winter_hunt_workshop" ? forges(data) : area === "winter_hunt_fortress" ? cannons(data) : nothing}
    <section class="card stock">
      ${stock(item(SPIRIT), stats.is_fuel_enabled ? "uncorked" : "corked", stats.is_fuel_enabled ? "active" : "corked")}
      ${costly(item(CINNAMON), area === "winter_hunt_workshop" ? stats.workshop.resource_cost : undefined)}
      ${costly(
        item(HAILSTONE),
        area === "winter_hunt_fortress" ? stats.cannons.resource_cost : undefined,
        stats.has_enough_hailstones,
      )}
    </section>
    <section class="card stock partsStock">
      <button type="button" class="recyclerButton">
        <span class="name">Golem Recycler</span>
        ${parts.map(part => itemWithName(part))}
      </button>
      ${stock(item(SHARD))}
    </section>
    <section class="golems">${golems.map(golem => column(golem, golem.slot === data.departed))}</section>
    <section class="card stock">${[HAT, SCARF, BELL].map(type => stock(item(type)))}</section>
    ${baits(data)}`;
}

/** The warnings about the trap, each as a sentence of its own. */
function warnings(stats: WinterHuntLocationStats): Content {
  const messages = warningsOf(stats).map(
    message => html`<span class="warning">${markup(message)}</span>`,
  );
  // The flag and the list must both agree: without either, `advice` gets `false` instead of a
  // text.
  return advice(stats.has_trap_warning && messages.length > 0 && { text: messages });
}

/**
 * The land must stay the first entry, because `winterHunt` takes it apart by position. Any area
 * but the grove and the workshop is drawn as the fortress.
 */
function scene({ area, game, boss }: WinterHunt): Content[] {
  if (area === "winter_hunt_grove") return [drawing(grove(look(game)))];
  if (area === "winter_hunt_workshop") return [drawing(workshop(look(game)))];
  const { shield, shieldBefore } = game;
  const { percent, health, max, is_broken } = shield;
  // A shield that went up during a hunt means that a new one stands. From 5 to 100 the state is
  // "defeated revealed". From 0 to 100 it is "defeated" alone, since 0 is falsy and the boss was
  // already in view. From 40 to a broken 0 it is "revealed" alone.
  const hasGrown = shieldBefore !== undefined && shieldBefore < percent;
  const state = `${hasGrown ? "defeated" : ""} ${shieldBefore ? "revealed" : ""}`;
  // `keyed` builds the explosions and the bar anew when `game` is another object, so their
  // animations start again; a redraw with the same object leaves them alone. The lost strip begins
  // where the shield now ends: from 80 to 65 percent it lies at 65% and is 15% wide. A broken or
  // grown shield has no such strip.
  return [
    drawing(fortress(look(game))),
    keyed(game, diorama(explosions(game))),
    boss && (is_broken || hasGrown)
      ? html`<figure class="boss ${state}"><img src=${boss} alt=""><figcaption>Frost King</figcaption></figure>`
      : nothing,
    sceneSign(
      `Shield ${health} / ${max}`,
      keyed(
        game,
        html`<span class="shieldBar">
          ${!is_broken && shieldBefore !== undefined && shieldBefore > percent ? html`<i class="lost" style="left: ${percent}%; width: ${shieldBefore - percent}%"></i>` : nothing}
          ${progressBar(percent, 100)}
        </span>`,
      ),
    ),
  ];
}

/**
 * A function, so the icon is loaded on demand. `explosions` places it by the cannon's index in the
 * full list, not among those that fired: the cinnamon cannon hits at 57, 58 even if the snow
 * cannon was silent.
 */
const blast = () => import("~icons/ember/bright-explosion");

/** The places where the cannons that have just fired hit the ice. */
const explosions = ({ cannons }: Game): Standing[] =>
  [cannons.snow_cannon, cannons.cinnamon_cannon, cannons.charm_cannon].flatMap((cannon, index) =>
    cannon.just_fired ? [[blast, 48 + index * 9, 44 + (index % 2) * 14, 4, "kablam"] as const] : [],
  );

/**
 * What a forge and a cannon have in common, so that `makers` can draw either.
 */
interface Maker {
  /**
   * Goes into `data-type`, comes back with the tap, and is also the key looked up in `busy`.
   */
  type: string;
  name: string;
  image: Content;
  /**
   * Whether the player has switched it on, even if it can't work at the moment.
   */
  isOn: boolean;
  words: Content;
  /** The look of the machine. "idle": it is on, and has nothing to work with. */
  className?: string;
  bar?: Content;
}

/**
 * Reads the forges from `game`, so their progress moves on together with the scene and not before
 * it.
 */
const forges = ({ game, busy, item }: WinterHunt): TemplateResult =>
  makers(
    "Golem Part Forges",
    busy,
    (["head", "torso", "limb"] as const).map(type => {
      const { is_active, percent, num_hunts_remaining, has_just_completed_part } =
        game.workshop[type];
      const part = item(`golem_part_${type}_stat_item`);
      // A forge can be on while the workshop as a whole is not active. It then says "Asleep"
      // instead of its remaining hunts.
      const isAsleep = is_active && !game.workshop.is_workshop_active;
      // Sleep comes before completion: a forge that has just finished a part but is asleep gets
      // "idle", and its "On" loses the "good" class.
      return {
        type,
        name: `${ucfirst(type)} Forge`,
        image: pictureOf(part),
        isOn: is_active,
        words: isAsleep
          ? "Asleep"
          : `${num_hunts_remaining} ${num_hunts_remaining === 1 ? "hunt" : "hunts"}`,
        className: isAsleep ? "idle" : has_just_completed_part ? "complete" : "",
        bar: progressBar(percent, 100),
      };
    }),
  );

const LOADS = { snow: "Animated Snow", cinnamon: "Cinnamon", charm: "Charm" } as const;
/**
 * Shares its keys with `LOADS`; with `_cannon` added they are also the keys of `game.cannons`.
 */
const AMMO = { snow: "animate_snow_stat_item", cinnamon: CINNAMON, charm: "snowball_trinket" };
/**
 * Keyed by a cannon's state, so a new state in the record needs an entry here.
 */
const STATES = { firing: "Firing", holding: "Holding", noAmmo: "No hailstones" };

const cannons = ({ game, busy, item }: WinterHunt): TemplateResult =>
  makers(
    "Cannons",
    busy,
    (["snow", "cinnamon", "charm"] as const).map(type => {
      const { is_active, state } = game.cannons[`${type}_cannon`];
      const ammunition = item(AMMO[type]);
      // Leaves out `bar`, for which `makers` then puts nothing.
      return {
        type,
        name: `${LOADS[type]} Cannon`,
        image: pictureOf(ammunition),
        isOn: is_active,
        // A cannon that is off holds anyway.
        words: state === "holding" && !is_active ? nothing : STATES[state],
        className: state === "noAmmo" ? "idle" : "",
      };
    }),
  );

/** Three machines that a tap switches on and off. */
const makers = (title: string, busy: ReadonlySet<string>, all: Maker[]): TemplateResult => html`
  <section class="card makers" aria-label=${title}>
    ${all.map(
      ({ type, name, image, isOn, words, className = "", bar = nothing }) => html`
        <button type="button" role="switch" aria-checked=${isOn} aria-busy=${busy.has(type)} data-type=${type}
          class="makerButton ${isOn ? "on" : ""} ${className}">
          ${image} <b>${name}</b> ${bar} <span class="caption">${words}</span>
          <span class="state ${isOn && className !== "idle" ? "good" : ""}">${isOn ? "On" : "Off"}</span>
        </button>`,
    )}
  </section>`;

/**
 * The class "departs" marks the golem that has just set out; the view searches for it to scroll
 * there.
 */
function column(golem: Golem, isDeparting: boolean): TemplateResult {
  const { slot, level, chat, can_upgrade, next_slot_requirement } = golem;
  return html`
    <article class="card ${isDeparting ? "departs" : ""}">
      <button type="button" class="golemHeader ${can_upgrade ? "ready" : ""}" data-slot=${slot}
        aria-label="Golem of level ${level}: upgrade for ${next_slot_requirement} Ice Shards">
        <b>Level ${level}</b>
        <span>${can_upgrade ? "▲" : ""} ${numberFormat(next_slot_requirement)} ${shard()}</span>
      </button>
      <p class="chat">${markup(chat)}</p>
      ${golemFigure(golem)}
      ${action(golem)}
    </article>`;
}

/**
 * Looks the item up at each drawing. If the type is unknown, `pictureOf` gets undefined.
 */
const shard = (): TemplateResult => {
  const item = globals.objectFactory.getItem(SHARD);
  return pictureOf(item?.attributes);
};

/**
 * Gives the golem the one button that suits its state. The slot travels in the button's data and
 * counts from 0, while the spoken label counts from 1: slot 0 is "golem 1".
 */
function action({ state, slot, hunts_remaining }: Golem): TemplateResult {
  const data = { slot };
  const aria_label = `golem ${slot + 1}`;
  if (state === "complete")
    return aquaButton({
      text: "Claim",
      class_name: "claimButton small fluid gold inviting",
      data,
      aria_label,
    });
  if (state === "exploring")
    return aquaButton({
      text: `${hunts_remaining} ${hunts_remaining === 1 ? "hunt" : "hunts"}`,
      class_name: "returnButton small fluid blue",
      data,
      aria_label: `${aria_label}, call him back`,
    });
  // What is left are golems that aren't out. Both colours open the same page; green tells that the
  // golem is idle, brown that it is in another state, such as "needsParts".
  const colour = state === "idle" ? "green" : "brown";
  return aquaButton({
    text: "Build",
    class_name: `buildButton small fluid ${colour}`,
    data,
    aria_label,
  });
}

/** An item with its name. A tap on the name counts as one on the picture. */
const stock = (item: OwnedItem, note: Content = "", className = ""): TemplateResult => html`
  <label class=${className}>
    ${itemTile(item, { class_name: "winterItem", data: { type: item.type } })}
    <span>${markup(item.name)} ${note ? html`<small>${note}</small>` : nothing}</span>
  </label>`;

/** The amount that each hunt takes, in red if there is less. */
const costly = (item: OwnedItem, cost?: number, isEnough = false): TemplateResult =>
  !cost
    ? stock(item, isEnough ? "enough for the shield!" : "", isEnough ? "active" : "")
    : stock(item, `${cost} a hunt`, cost > item.quantity ? "missing" : isEnough ? "active" : "");

/**
 * The chosen bait and the button that stands in for it share the class "standardBait", so a tap on
 * either opens the choice. The pecorini are "winterItem" instead and open their own box.
 */
const baits = ({ standardBait, pecorini }: WinterHunt): TemplateResult => html`
  <section class="card stock baits">
    ${
      standardBait
        ? bait(standardBait, "standardBait")
        : aquaButton({ text: "Choose a Standard Bait", class_name: "standardBait small blue" })
    }
    ${pecorini.map(cheese => bait(cheese, "winterItem"))}
  </section>`;

const bait = (item: OwnedItem, class_name: string): TemplateResult => html`
  <label class=${item.isArmed ? "active" : ""}>
    ${itemTile(item, { class_name, data: { type: item.type }, mark: item.isArmed ? "done" : undefined })}
    <span>${markup(item.name)}</span>
  </label>`;

/**
 * The order here is the order in the list. A type that the object factory doesn't know is left
 * out.
 */
const PRIZES = [
  "new_years_2023_base",
  "2023_lucky_codex_stat_item",
  "new_year_scroll_case_convertible",
  "2023_trinket",
  "rift_2023_trinket",
];

/**
 * A function and not a constant, because the prizes are looked up when the box opens.
 */
export const newYear = (): TemplateResult => html`
  <p>The New Year's mice have arrived! Hunt with Pecan Pecorino or Glazed Pecan Pecorino, and they drop Firework Sugar Cookies.</p>
  <p>Trade these cookies in at the shoppes to earn:</p>
  <ul class="newYearPrizes">${PRIZES.map(type => {
    const item = globals.objectFactory.getItem(type);
    return item
      ? html`<li>${pictureOf(item.attributes)} ${markup(item.get("name"))}</li>`
      : nothing;
  })}</ul>`;
