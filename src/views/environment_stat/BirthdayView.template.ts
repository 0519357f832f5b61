/*
 * Draws the page of the birthday factory and holds the texts of two of its boxes. The view hands
 * over one `Page` with everything already looked up, and each card takes from it what it needs.
 * `state` decides what the end of the pipe shows, and the entered room decides which room and
 * which material are highlighted. Taps find their way back through class names and the data
 * attributes `room` and `type`.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { Factory, FactoryRoom, look } from "#models/locationStats/super_brie_factory";
import type { OwnedItem } from "#models/ownedItem";
import factory from "#scenes/super_brie_factory";
import { advice } from "#ui/advice";
import { drawing, drawnTile, type Packed, picture, type Tint } from "#ui/art";
import { itemTile } from "#ui/item";
import { itemInfo } from "#ui/placePieces";
import { progressBar } from "#ui/progressBar";
import { sceneFrame } from "#ui/scene";
import { itemWithName } from "#ui/withName";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup, plainText } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import cup from "~icons/cloth/coffee-cup";
import machine from "~icons/cloth/vending-machine";
import up from "~icons/game-icons/upgrade";
import lens from "~icons/ice/microscope";
import mixer from "~icons/iron/cauldron";
import pump from "~icons/iron/oil-pump";
import crate from "~icons/wood/wooden-crate";
import "./BirthdayView.css";

/** The rooms from the upper left to the lower right. */
export const ROOMS = ["quality_assurance_room", "break_room", "mixing_room", "pumping_room"];

/**
 * The picture and background colour for each room. A room type without an entry is drawn as a
 * machine on parchment by `roomButton`.
 */
const LOOKS: Record<string, [Packed, Tint]> = {
  quality_assurance_room: [lens, "sky"],
  break_room: [cup, "gold"],
  mixing_room: [mixer, "moss"],
  pumping_room: [pump, "steel"],
};

/**
 * The number of gems drawn for a room, lit or not.
 */
const TOP_LEVEL = 5;

/** What the end of the pipe shows. */
export type PipeState = "hunting" | "boss" | "claim";

/**
 * A reward's `item` also tells whether the player has it already: a quantity above zero gets the
 * "done" mark. Without `href` there is no address to read more at.
 */
export interface Reward {
  item: OwnedItem;
  href: string | undefined;
}

/**
 * Everything that one drawing of the page needs. The template looks nothing up by itself.
 */
interface Page {
  look: ReturnType<typeof look>;
  factory: Factory;
  state: PipeState;
  isSpeedy: boolean;
  /**
   * The address of the boss's picture, undefined if the mouse isn't known. It is used only in the
   * "boss" state.
   */
  boss: string | undefined;
  rooms: FactoryRoom[];
  eventItems: OwnedItem[];
  materials: OwnedItem[];
  /** The material that the entered room brings. */
  activeMaterial: string | undefined;
  tokens: OwnedItem;
  ticket: OwnedItem;
  rewards: Reward[];
  /**
   * Undefined when the event has no start or end date. The button around it is drawn all the same,
   * so the information stays within reach.
   */
  countdown: HTMLElement | undefined;
}

/**
 * A `current_room` of "none" means that no room has been entered. Only then is there advice to
 * give, and no room button gets marked as the current one.
 */
export function birthdayFactory(page: Page): TemplateResult {
  const { rooms } = page;
  const { current_room } = page.factory;
  return html`
    ${sceneFrame([
      drawing(factory(page.look)),
      html`
        <button type="button" class="aboutButton" aria-label="About the event"><i class="helpButton"></i>${page.countdown}</button>`,
      pipeState(page),
    ])}
    ${itemsCard(page)}
    ${advice(
      current_room === "none" && {
        text: "Tap any of the four rooms below and enter it to start collecting factory parts!",
      },
    )}
    <section class="card rooms">${rooms.map(room => roomButton(room, room.type === current_room))}</section>
    ${rewardsCard(page)}`;
}

/**
 * The whole end of the pipe is a single button, and the view decides from the same state what a
 * tap does. The progress bar is drawn in all three states.
 */
function pipeState({ factory: atts, state, isSpeedy, boss }: Page): TemplateResult {
  const { hunts_remaining: hunts, current_progress, max_pipe_progress } = atts;
  // The label speaks for the button as a whole, since its visible content may be just a picture.
  // All three texts are built and the state picks one.
  const label = {
    hunting: `${hunts} ${pluralize("hunt", hunts)} left`,
    boss: "Catch the boss to fill the crate",
    claim: "Claim the crate",
  }[state];
  return html`
    <button type="button" class="pipeState ${state} ${state === "claim" ? "inviting" : ""}" aria-label=${label}>
      ${
        state === "claim"
          ? html`<i class="crate">${drawing(crate)}</i> <small>Claim</small>`
          : state === "boss"
            ? picture(boss, "Z", "wood")
            : html`<b>${hunts}</b> <small>Hunts left</small>`
      }
      ${progressBar(current_progress, max_pipe_progress, { class_name: `pipe ${isSpeedy ? "speedy" : ""}` })}
    </button>`;
}

/**
 * The gems count from the left: at level 2 the indexes 0 and 1 are below the level, so two of five
 * are lit. The label repeats in words what the gems, the highlight and the upgrade sign show only
 * visually.
 */
const roomButton = (
  { type, name, level, can_upgrade }: FactoryRoom,
  isCurrent: boolean,
): TemplateResult => html`
  <button type="button" class="room panel ${isCurrent ? "current" : ""}" data-room=${type}
    aria-label="${plainText(name)}, level ${level}${isCurrent ? ", you are here" : ""}${can_upgrade ? ", can be upgraded" : ""}">
    ${drawnTile(...(LOOKS[type] ?? [machine, "parchment"]))}
    <span class="words">
      ${markup(name)}
      <span class="gems">${Array.from({ length: TOP_LEVEL }, (_, index) => html`<i class=${index < level ? "lit" : ""}></i>`)}</span>
    </span>
    ${can_upgrade ? html`<span class="banner">${drawing(up)}</span>` : nothing}
  </button>`;

/**
 * Event items are buttons that carry their type for the view, which arms or disarms them. The
 * materials keep the class that `itemInfo` gives them and add "active" for the entered room's own
 * part, so replacing the class instead of extending it would lose the first one. The tokens get
 * the class "tokens", the same as the vending machine's button, so both open the same box.
 */
const itemsCard = (page: Page): TemplateResult => html`
  <section class="card">
    <div class="eventItems">
      ${page.eventItems.map(
        item => html`
          <div class=${item.isArmed ? "armed" : ""}>
            ${itemTile(item, {
              class_name: `eventItem ${item.isArmed ? "active" : ""}`,
              data: { type: item.type },
              mark: item.isArmed ? "done" : undefined,
            })}
            <span>${markup(item.name)}</span>
          </div>`,
      )}
    </div>
    <div class="tileRow materials">
      ${page.materials.map(item => {
        const info = itemInfo(item);
        const isActive = item.type === page.activeMaterial;
        const class_name = `${info.class_name} ${isActive ? "active" : ""}`;
        return itemWithName(item, { ...info, class_name });
      })}
      ${itemWithName(page.tokens, { class_name: "tokens", data: {} })}
      ${itemWithName(page.ticket, itemInfo(page.ticket))}
    </div>
  </section>`;

/**
 * The quantity is taken off the copy that is drawn and shows only as a mark: owning one or more
 * gives "done". The test reads the original item, which still has its quantity.
 */
const rewardsCard = ({ rewards, tokens }: Page): TemplateResult => html`
  <section class="card rewards">
    <h2>Rewards</h2>
    ${rewards.map(({ item, href }) =>
      itemWithName(
        { ...item, quantity: undefined },
        { href, mark: item.quantity > 0 ? "done" : undefined },
      ),
    )}
    <button type="button" class="panel tokens leadsOn">
      ${drawing(machine)}
      <span>Vending Machine<br><b>${numberFormat(tokens.quantity)}</b> ${pluralize("token", tokens.quantity)}</span>
    </button>
  </section>`;

/** Texts of the boxes. */
export const texts = {
  factory: "VEZEV|orez+ Factory",
  // The total counts each claimed crate as one full pipe and adds what is in the pipe now. With 3
  // claims, a pipe of 500 and a progress of 120 it is 3 × 500 + 120 = 1620.
  pipe(factory: Factory): Content {
    const { current_progress, max_pipe_progress, pipe_speed } = factory;
    const { hunts_remaining, current_claims } = factory;
    return html`
      Arm Coggy Colby to squeeze that cheese through the factory pipes and fill up the cheese crate!<br><br>
      Cheese levels have reached:<br>${current_progress} out of ${max_pipe_progress} litres<br><br>
      Cheese is currently flowing at ${pipe_speed} litres per catch and will take ${hunts_remaining} more catches for it to reach the end!<br><br>
      Total Crates Claimed: ${current_claims}<br>
      Total Cheese Pumped: ${current_claims * max_pipe_progress + current_progress}`;
  },
  // A function and not a fixed text, because the count has to be the one at the moment of the tap.
  tokens: (count: number): Content => html`
    Gather tokens from the Break Room and spend them in the vending machine on delicious cheesy snacks!<br><br>
    You have: ${count} tokens.`,
};
