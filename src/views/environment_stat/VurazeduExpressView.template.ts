/*
 * Draws the train station in two forms: a timetable of departures, and the journey itself with its
 * scene, points and tasks. The scene follows the phase that look() works out, while the task cards
 * follow the train's own current_phase, so the two use different sets of names. Charms arrive
 * prepared by the view with their area and usefulness, and the cards only turn these into tiles
 * and buttons. The class names given to the work buttons are the selectors under which the view
 * posts its actions.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import {
  type Departure,
  FULL_FURNACE,
  type look,
  type Train,
  type TroubleArea,
} from "#models/locationStats/train_station";
import type { OwnedItem } from "#models/ownedItem";
import station from "#scenes/train_station";
import land from "#scenes/train_station_land";
import trainPart from "#scenes/train_station_part";
import movingTrain from "#scenes/train_station_train";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { drawing, drawnTile, type Packed } from "#ui/art";
import { diorama, type Standing } from "#ui/diorama";
import { itemRow, itemTile } from "#ui/item";
import { linkRow } from "#ui/linkRow";
import { progressBar } from "#ui/progressBar";
import { sceneFrame } from "#ui/scene";
import { withName } from "#ui/withName";
import { toClockString, toShortCountDown } from "#utils/DateUtil";
import { itemHref } from "#utils/link";
import { type Content, markup } from "#utils/markup";
import { ucfirst } from "#utils/StringUtil";
import locomotive from "~icons/cloth/steam-locomotive";
import "./VurazeduExpressView.css";

interface Charm extends OwnedItem {
  /**
   * Undefined for a charm that isn't tied to one area; such a charm is shown with its name instead
   * of an area heading.
   */
  area?: TroubleArea;
  /** The charm helps now. */
  isOfUse: boolean;
}

/** Parts of the goal at which the train earns more. */
const FLAGS = [0.5, 0.75, 0.9, 1];
/**
 * Serves as the written maximum beside the nuggets; nothing here limits the count to it.
 */
const MOST_FUEL = 20;

type Seen = ReturnType<typeof look>;

/**
 * Undefined departures and an empty list mean different things: the first shows the scene alone,
 * the second adds the notice that no trains are scheduled.
 */
export const schedule = (
  seen: Seen,
  departures: readonly Departure[] | undefined,
): TemplateResult => html`
  ${sceneFrame(drawing(station(seen)))}
  ${
    !departures
      ? nothing
      : departures.length === 0
        ? html`<p class="card notice">No trains scheduled</p>`
        : html`<nav class="card">${departures.map(departureRow)}</nav>`
  }`;

/**
 * The countdown needs a positive time. A train whose start has been reached or passed, such as
 * starts_in -10, reads "Departing" instead of a negative clock.
 */
const departureRow = (train: Departure): TemplateResult =>
  linkRow({
    href: `#/train/${train.tournament_id}`,
    image: drawnTile(locomotive, "gold"),
    text: markup(train.tournament_name),
    caption: html`
      ${train.starts_in > 0 ? `Departs in: ${toShortCountDown(train.starts_in)}` : "Departing"}<br>
      Length: ${toShortCountDown(train.duration)}<br>
      Team members: ${train.num_team_members}/${train.max_team_members}<br>
      Passengers: ${train.num_participant}/${train.max_participant}`,
  });

/**
 * The flags are placed by their share of the goal and marked as reached by points: with a goal of
 * 1000 and 760 points, those at 500 and 750 are reached, those at 900 and 1000 aren't. A goal of 0
 * is excluded, because 0 points would otherwise reach every flag. The heading falls back to the
 * train's name when the minigame has none.
 */
export function express(seen: Seen, train: Train, charms: readonly Charm[]): TemplateResult {
  const { points, total_goal, minigame, phase_seconds_remaining } = train;
  return html`
    ${trainScene(seen)}
    <section class="card notice">
      <div class="points">
        ${progressBar(points, total_goal, { text: `Train Points ${points} of ${total_goal}` })}
        ${FLAGS.map(part => html`<i class="flag ${total_goal > 0 && points >= part * total_goal ? "reached" : ""}" style="--at: ${part}"></i>`)}
      </div>
      <p>now at</p>
      <h2>${markup(minigame?.name || train.name)}</h2>
      <p>Time Left: ${toClockString(phase_seconds_remaining)}</p>
    </section>
    ${game(train, charms)}`;
}

/** Wheels under the engine and the cart. */
const part = (kind: "wheel" | "pole"): Packed => trainPart({ kind });
/**
 * Within each group the wheels differ in one number and share the rest, so a new wheel needs one
 * more entry in the inner list.
 */
const WHEELS: Standing[] = [
  ...[15.8, 25.5, 35.2].map((left): Standing => [part("wheel"), left, 26.4, 2.9]),
  ...[50.3, 69.1, 91.5].map((left): Standing => [part("wheel"), left, 26.5, 2.3]),
];
const POLES: Standing[] = [[part("pole"), 59, 27, 3.6]];

/** The train. On its way it moves, unless something lies on the rails. */
function trainScene({ phase }: Seen): TemplateResult {
  // These four phases use the station scene alone and return early, so the code below deals with a
  // train that is moving or starting up.
  if (phase === "supplies" || phase === "rails" || phase === "complete" || phase === "waiting")
    return sceneFrame(drawing(station({ phase })));
  // On the roof and at the door the train rolls: plain land, passing poles and separate wheels are
  // added. Other phases that get this far show the canyon and a train without these extra layers.
  const isAttacked = phase === "roof" || phase === "door";
  return sceneFrame([
    drawing(land({ land: isAttacked ? "plain" : "canyon" })),
    isAttacked ? html`<div class="passing">${diorama(POLES)}</div>` : nothing,
    html`<div class="train ${isAttacked ? "rolling" : "startingUp"}">${drawing(movingTrain({ phase }))}</div>`,
    isAttacked ? html`<div class="wheels">${diorama(WHEELS)}</div>` : nothing,
  ]);
}

/**
 * Chooses the cards by current_phase. The team bar and charm card are prepared first because
 * several phases share them in a different order. A phase without a branch draws nothing.
 */
function game(train: Train, charms: readonly Charm[]): Content {
  const { current_phase, score, team_goal, minigame } = train;
  const team = html`<section class="card team">${progressBar(score, team_goal, { text: `Team: ${score}/${team_goal}` })}</section>`;
  // Exactly one charm gets a wide row; none or several go into the grid of boxes.
  const [first, second] = charms;
  const charmCard =
    first && !second
      ? html`<section class="card">${itemRow(first, { href: itemHref(first.id), side: armButton(first) })}</section>`
      : html`<section class="card charms">${charms.map(charmBox)}</section>`;
  // Stands before the minigame test, so the notice also appears when a finished train has no
  // minigame.
  if (current_phase === "complete")
    return html`<p class="card notice">The Train has come to a complete stop! Please wait until we finish unloading.</p>`;
  if (!minigame) return nothing;
  if (current_phase === "supplies") {
    const { supply_crates: crates } = minigame;
    return html`
      ${charmCard}
      ${workCard(html`<b>${crates}</b> Supply Crates`, "Load Crates", "loadSupplyButton", crates)} ${team}`;
  }
  if (current_phase === "boarding") {
    const { mouse_repellent: repellents } = minigame;
    // The current wave isn't defeated yet, hence the minus one: wave 3 shows 2. The lower bound
    // keeps wave 0 from showing -1.
    return html`
      ${charmCard}
      <section class="card raiders">
        <p>Raiders Left <b>${minigame.raiders_left}</b></p>
        <p>Waves Defeated <b>${Math.max(0, minigame.wave - 1)}</b></p>
      </section>
      ${workCard(html`<b>${repellents}</b> Mouse Repellent`, "Use Repellent", "mouseRepellentButton", repellents)} ${team}`;
  }
  if (current_phase === "bridge_jump") {
    // Two separate amounts: the nuggets still in hand decide whether the button is lit, and the
    // boost fills the furnace bar towards FULL_FURNACE.
    const { fuel_nuggets: nuggets, boost_amount: boost } = minigame;
    return html`
      ${workCard(
        html`<b>${nuggets}/${MOST_FUEL}</b> Fuel Nuggets
          ${progressBar(boost, FULL_FURNACE, { class_name: "furnace", text: `${boost} Fuel Points` })}`,
        "Stoke Engine",
        "fuelNuggetButton",
        nuggets,
      )}
      ${charmCard} ${team}`;
  }
  return nothing;
}

/** The supplies that the player has for the train, and the button that hands them over. */
const workCard = (
  words: Content,
  text: string,
  class_name: string,
  count: number,
): TemplateResult => html`
  <section class="card work">
    <p>${words}</p>
    ${aquaButton({ text, class_name: `${class_name} medium fluid ${count > 0 ? "gold" : "disabled"}` })}
  </section>`;

/**
 * A charm for an area in trouble is marked "guard" if armed and "trouble inviting" if not; without
 * an area or without use it gets no mark. With trouble on the roof, an unarmed roof charm
 * therefore invites a tap and the door charm stays plain.
 */
const charmBox = (charm: Charm): TemplateResult => {
  const { area, isOfUse, isArmed } = charm;
  const tile = itemTile(charm, {
    tint: "sky",
    href: itemHref(charm.id),
    class_name: !area || !isOfUse ? "" : isArmed ? "guard" : "trouble inviting",
  });
  // The button is disabled only when the charm is neither useful nor armed, so a charm that has
  // stopped helping can still be taken off.
  return html`
    <div class="panel">
      ${area ? html`<h3>${ucfirst(area)}</h3> ${tile}` : withName(tile, charm.name)}
      ${armButton(charm, { isDisabled: !isOfUse && !isArmed })}
    </div>`;
};
