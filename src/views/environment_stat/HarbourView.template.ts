/*
 * Draws the harbour from top to bottom: the scene, a card about the pirates and a card about their
 * map. `look` reduces the record to the kind of ships and the booty, and the kind of ships picks
 * both the layers of the scene and the first card. Nothing here acts on a tap: the buttons and
 * mice carry class names, and a mouse its type, by which the view finds them and knows what to
 * post or show.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { type HarbourLocationStats, look } from "#models/locationStats/harbour";
import type { MouseRecord } from "#models/MouseModel";
import picture from "#scenes/harbour";
import ship from "#scenes/harbour_ship";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { diorama } from "#ui/diorama";
import { itemTile } from "#ui/item";
import { sceneFrame } from "#ui/scene";
import { markup } from "#utils/markup";
import map from "~icons/things/map-half";
import "./HarbourView.css";

/**
 * `pirate` may be missing or lack fields, so `pirateCard` reads it with `?.` and hands undefined
 * names and pictures on to `mouse`.
 */
interface Harbour extends HarbourLocationStats {
  pirate?: Partial<MouseRecord>;
}

const MAP_SCRAPS = 5;

export function harbour(data: Harbour): TemplateResult {
  const { ships, booty } = look(data);
  // With ships in sight, the background is drawn in its "free" form and the ship is laid over it
  // as a piece of its own, of the kind that `look` gave.
  return html`
    ${sceneFrame(
      ships === "none"
        ? drawing(picture({ ships, booty }))
        : [
            drawing(picture({ ships: "free", booty })),
            diorama([[ship({ kind: ships }), 61.5, 32, 11.1, "afloat"]]),
          ],
    )}
    ${ships === "pirates" ? crewCard(data) : pirateCard(data)} ${mapCard(data)}`;
}

function pirateCard({ status, pirate }: Harbour): TemplateResult {
  // One status decides the text, the mark on the mouse and whether the button exists, so these
  // three can't disagree.
  const isCaught = status === "canBeginSearch";
  return html`
    <section class="card notice">
      <p>${
        isCaught
          ? "The Pirate Mouse sang like a canary! He gave you clues on how to find his pirate crew..."
          : "Catch a Pirate mouse to get clues and recover stolen Pirate Booty!"
      }</p>
      <div class="crew">${mouse(pirate?.name, pirate?.thumbnail, "pirate", isCaught)}</div>
      ${
        isCaught
          ? aquaButton({ text: "Begin Search", class_name: "beginSearchButton medium fluid gold" })
          : nothing
      }
    </section>`;
}

/**
 * The claim button is drawn in either case; `can_claim` changes just its class between "gold" and
 * "disabled".
 */
const crewCard = ({ boat_name, crew, can_claim }: Harbour): TemplateResult => html`
  <section class="card notice">
    <h2>Defeat the crew of The ${markup(boat_name)}</h2>
    <div class="crew">
      ${crew.map(({ name, thumb, type, status }) => mouse(name, thumb, type, status === "caught"))}
    </div>
    ${aquaButton({
      text: "Claim Booty",
      class_name: `claimBootyButton medium fluid ${can_claim ? "gold" : "disabled"}`,
    })}
  </section>`;

/**
 * `type` ends up in the tile's data, where the view's ".mouse" tap reads it to open that mouse.
 */
const mouse = (
  name: string | undefined,
  thumbnail: string | undefined,
  type: string,
  isCaught: boolean,
): TemplateResult => html`
  <figure class=${isCaught ? "caught" : ""}>
    ${itemTile({ name, thumbnail }, { class_name: "mouse", data: { type }, mark: isCaught ? "done" : undefined })}
    <figcaption>${markup(name)}</figcaption>
  </figure>`;

function mapCard({ num_scraps, can_assemble_map, has_map }: Harbour): TemplateResult {
  const isIncomplete = can_assemble_map === "disabled";
  // A whole map shows its five scraps as found, whatever `num_scraps` says. Otherwise 3 scraps
  // mark the indexes 0, 1 and 2 and leave 3 and 4 empty. The class "travel" on the button tells
  // the view to offer the journey at once instead of posting the assembly first.
  const isWhole = can_assemble_map === "selected" || has_map;
  return html`
    <section class="card map">
      <div class="scraps" role="img" aria-label="${num_scraps} of ${MAP_SCRAPS} map scraps">
        ${drawing(map)}
        ${Array.from({ length: MAP_SCRAPS }, (_, index) => html`<i class=${isWhole || index < num_scraps ? "found" : ""}></i>`)}
      </div>
      <div>
        ${isIncomplete ? html`<p>Catch Pirate Mice to find map scraps!</p>` : nothing}
        ${
          isWhole || !isIncomplete
            ? aquaButton({
                text: "Open Map",
                class_name: `openMapButton medium fluid gold ${isWhole ? "travel" : ""}`,
              })
            : nothing
        }
      </div>
    </section>`;
}
