/*
 * Draws the panel of a place where charms wear down a boulder and bosses wait behind it. The
 * mountain function picks one of two scenes, then adds the cards for the boulder, the charms and
 * the cheeses and a travel button, all from one Mountain object. charmMaker is a page of its own
 * that needs nothing but the look of the scene. Buttons that need a handler carry just class names
 * and data attributes, so renaming one means changing the view's tap selectors too.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { look } from "#models/locationStats/mountain";
import type { OwnedItem } from "#models/ownedItem";
import place from "#scenes/mountain";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { diorama, type Standing } from "#ui/diorama";
import { itemRow, itemTile } from "#ui/item";
import { progressBar } from "#ui/progressBar";
import { sceneFrame } from "#ui/scene";
import { trapPart } from "#ui/trapPart";
import { itemWithName } from "#ui/withName";
import { link } from "#utils/link";
import { numberFormat } from "#utils/MathUtil";
import { markup, plainText } from "#utils/markup";
import { removeLastWord } from "#utils/StringUtil";
import spark from "~icons/gold/polar-star";
import "./MountainView.css";

/**
 * Every field may be missing, because looking up a mouse or its difficulty can come back empty.
 */
interface Portrait {
  name?: string;
  picture?: string;
  /** From "Easy" to "Hard". */
  difficulty?: string;
}

/**
 * Taken from look itself, so a change to what it returns reaches the scene's callers through the
 * type checker.
 */
type Seen = ReturnType<typeof look>;

interface Mountain {
  look: Seen;
  /** The boulder's health in percent. */
  health: number;
  canClaim: boolean;
  /** The bosses that can be hunted now. Empty as long as the boulder is in the way. */
  bosses: Portrait[];
  /** The armed charm. */
  charm?: OwnedItem;
  /**
   * The power of the armed charm. It is 0 when no charm is armed and also when the armed one has
   * no power.
   */
  power: number;
  charms: OwnedItem[];
  cheeses: OwnedItem[];
  asiago: OwnedItem;
  ingredients: OwnedItem[];
  /** The id of the laboratory. Undefined: the player can't go there yet. */
  laboratoryId?: number;
}

/** Blows against the boulder, one for each power that the charm reaches. */
const BLOWS: [power: number, look: Standing][] = [
  [1, [spark, 39, 42, 4, "blow"]],
  [120, [spark, 61, 30, 4.6, "blow"]],
  [360, [spark, 51, 54, 5.2, "blow"]],
];

/**
 * The list of bosses alone decides the scene: one entry is enough to replace the boulder with the
 * lair. The health card stays in both cases. Without a laboratoryId the travel button gets the
 * class "disabled", though its href is still built.
 */
export const mountain = (data: Mountain): TemplateResult => html`
  ${
    data.bosses.length > 0
      ? sceneFrame([drawing(place(data.look)), lair(data.bosses)])
      : boulderScene(data)
  }
  <section class="card health">
    <h3>Boulder</h3>
    ${progressBar(data.health, 100, { text: `${numberFormat(data.health)}%` })}
    ${data.canClaim ? aquaButton({ text: "Claim", class_name: "claimButton gold medium fluid" }) : nothing}
  </section>
  ${charmCard(data)} ${cheeseCard(data)}
  ${aquaButton({
    text: "Travel to Laboratory",
    class_name: `gold medium fluid ${data.laboratoryId === undefined ? "disabled" : ""}`,
    href: link`#/map/${data.laboratoryId}`,
  })}`;

function boulderScene({ look, health, canClaim, power }: Mountain): TemplateResult {
  // Once the reward can be claimed or the health is used up there is nothing left to hit, so
  // neither blows nor the warning are drawn.
  if (canClaim || health <= 0) return sceneFrame(drawing(place(look)));
  // The blows add up, as each one stays whose threshold is reached: power 0 gives none, 119 gives
  // one, 120 gives two and 360 gives three.
  const blows = BLOWS.flatMap(([least, blow]) => (power >= least ? [blow] : []));
  const warning = html`<button type="button" class="charmWarningThumbnail" aria-label="No Charm Armed"></button>`;
  return sceneFrame([drawing(place(look)), diorama(blows), power === 0 ? warning : nothing]);
}

/**
 * The caption is the difficulty, or the name where the difficulty is missing or empty. The
 * difficulty also becomes the caption's class, so its wording is tied to the stylesheet. The
 * picture field is renamed to address because the imported picture function is called in the same
 * place.
 */
const lair = (bosses: Portrait[]): TemplateResult => html`
  <div class="lair">
    ${bosses.map(
      ({ name, picture: address, difficulty }) => html`
        <figure>
          ${picture(address, name, "steel")}
          <figcaption class=${difficulty ?? ""}>${difficulty || markup(name)}</figcaption>
        </figure>`,
    )}
  </div>`;

/**
 * The tile and the text follow different tests. The tile shows whichever charm is armed, while the
 * text goes by power, so an armed charm without power still reads "No Power Charm Armed". The
 * suggested charms below carry their type as data, which the view needs to know what was tapped.
 */
const charmCard = ({ charm, power, charms }: Mountain): TemplateResult => html`
  <section class="card">
    <a class="activeCharm" href="#/inventory/browse/trinket">
      ${charm ? itemTile(charm, { tint: "sky", format: String }) : trapPart("trinket", undefined)}
      <b>${power > 0 ? html`${markup(charm?.name)}: ${numberFormat(power)} Power` : "No Power Charm Armed"}</b>
    </a>
    <div class="tileRow">
      ${charms.map(item =>
        itemWithName(item, {
          class_name: `suggestedThumbnail ${item.isArmed ? "active" : ""}`,
          data: { type: item.type },
          tint: "sky",
          format: String,
        }),
      )}
    </div>
  </section>`;

/**
 * The cheeses and the asiago row share armButton, so one tap handler serves them all. The
 * ingredients carry their type in the same way as the charms do, but with another class, since
 * tapping them opens a description instead of arming.
 */
const cheeseCard = ({ cheeses, asiago, ingredients }: Mountain): TemplateResult => html`
  <section class="card">
    <div class="cheeses">
      ${cheeses.map(
        cheese => html`
          <div>
            ${itemTile(cheese, { format: String })}
            <span>${markup(removeLastWord(cheese.name ?? ""))}</span>
            ${armButton(cheese)}
          </div>`,
      )}
    </div>
    ${itemRow(asiago, { side: armButton(asiago), format: String })}
    <div class="tileRow">
      ${ingredients.map(item => itemWithName(item, { class_name: "craftingThumbnail", data: { type: item.type }, format: String }))}
    </div>
    <div class="recipe">
      ${craftButton("abominable_asiago_cheese_normal", "Craft")}
      ${craftButton("abominable_asiago_cheese_magic", "Craft+")}
    </div>
  </section>`;

/**
 * The link to the recipe's page does the work here, so the button carries no data for a tap
 * handler.
 */
const craftButton = (recipe: string, text: string): TemplateResult =>
  aquaButton({
    text,
    class_name: "craftButton gold small fluid",
    href: `#/crafting/recipe/${recipe}`,
  });

/** The button that arms a cheese. Without any left it does nothing, even if the cheese is still armed. */
function armButton({ type, name = "", quantity, isArmed }: OwnedItem): TemplateResult {
  // An armed cheese with none left doesn't count as one to disarm, so it falls back to the "Arm"
  // text and action.
  const canDisarm = isArmed && quantity > 0;
  // The empty stock is tested first. With 0 left the button is "disabled", with 5 left and armed
  // it is blue and says "Disarm", with 5 left and not armed it is green and says "Arm".
  const colour = quantity === 0 ? "disabled" : canDisarm ? "blue" : "green";
  return aquaButton({
    text: canDisarm ? "Disarm" : "Arm",
    class_name: `armButton small fluid ${colour}`,
    data: { type, action: canDisarm ? "disarm" : "arm" },
    aria_label: plainText(name),
  });
}

/** Shown until the player's trap has a slot for a charm. */
export const charmMaker = (seen: Seen): TemplateResult => html`
  ${sceneFrame(drawing(place(seen)))}
  <section class="card notice">
    <p>For over a year, Zavir was searching the globe for the long-lost Moustachio, a wise researcher and retired trapsmith. After years of research, Moustachio has perfected a new trap component called Charms. With his return to Duvidaz, he now resides in the Mountain.</p>
    <p>Charms are a magical trap component that add unique stat bonuses to your trap and are consumed as you hunt. Visit his Charm Shoppe in the Mountain to learn more.</p>
    ${aquaButton({ text: "Visit Charm Shoppe", class_name: "charmShoppeButton gold medium fluid inviting" })}
  </section>`;
