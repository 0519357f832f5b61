/*
 * Draws the fort in its two forms, the lair when the phase is "lair" and the fort by day, night or
 * dawn otherwise, and holds the texts of the boxes. `fortRox` gets one Fort object from the view
 * and chooses the form; the cards below it take what they need from that object. Taps are left to
 * the view, which knows the buttons by class name. Buttons with the classes "disabled explains"
 * stay in the page so that the view can answer a tap with the reason.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { type FortRoxLocationStats, look } from "#models/locationStats/fort_rox";
import type { OwnedItem } from "#models/ownedItem";
import fort from "#scenes/fort_rox";
import lair from "#scenes/fort_rox_lair";
import { advice } from "#ui/advice";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { drawing } from "#ui/art";
import { diorama, type Standing } from "#ui/diorama";
import { itemRow } from "#ui/item";
import { progressBar } from "#ui/progressBar";
import { sceneFrame, sceneSign } from "#ui/scene";
import { itemWithName } from "#ui/withName";
import { link } from "#utils/link";
import { safeMathOperation } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import sunrise from "~icons/gold/sunrise";
import cannon from "~icons/iron/cannon";
import ballista from "~icons/wood/ballista";
import "./FortRoxView.css";

/**
 * All that the template needs, worked out beforehand by the view, so nothing here looks up items.
 */
interface Fort {
  stats: FortRoxLocationStats;
  phase: { title: Content; text: Content };
  towerMana: OwnedItem;
  isTowerActive: boolean;
  canSwitchTower: boolean;
  /**
   * Quantities in `resources`, `cheeses` and `towerMana` come from the fort's record; `sunrise`
   * and `portal` are the player's own items.
   */
  resources: OwnedItem[];
  /** Everything is built at its highest level. */
  isComplete: boolean;
  cheeses: OwnedItem[];
  sunrise: OwnedItem;
  portal: OwnedItem;
  /** Neither of the cheeses is armed. */
  needsCheese: boolean;
}

/** The cannons on the wall, one for each level. */
const CANNONS: Standing[] = [
  [cannon, 42, 13, 4],
  [cannon, 57, 11, 4],
  [cannon, 71, 13, 4],
];
/**
 * The order is the order of building: a level of 2 shows the first two, and a level above 3 would
 * still show three.
 */
const BALLISTAS: Standing[] = [
  [ballista, 75.5, 57.5, 3],
  [ballista, 21, 57.5, 3],
  [ballista, 38, 47.5, 2.6],
];

/**
 * The lair has its own health, cheese and buttons, so it shares no card with the fort.
 */
export const fortRox = (data: Fort): TemplateResult =>
  data.stats.current_phase === "lair" ? lairView(data) : fortView(data);

/** Parts of the wall's health below which it looks weak, and broken. */
const isWeak = (health: number): boolean => health < 0.66;
/**
 * A broken wall counts as weak too, so test this one first. A health of 0.2 is broken, 0.5 is just
 * weak, and exactly 0.33 isn't broken yet.
 */
const isBroken = (health: number): boolean => health < 0.33;

function fortView(data: Fort): TemplateResult {
  const { stats, phase } = data;
  const { current_phase } = stats;
  // Decides between the button that starts the night and the things that belong to it: the bar of
  // stages and the retreat. Dawn counts as not day, so it shows the latter as well.
  const isDay = current_phase === "day";
  return html`
    ${fortScene(data)}
    <section class="card notice">
      <h2>${phase.title}</h2>
      ${phase.text ? html`<p>${phase.text}</p>` : nothing}
      ${current_phase === "dawn" ? bossWarning(stats) : nothing}
      ${isDay ? aquaButton({ text: "Defend Fort", class_name: "enterNightButton gold medium fluid" }) : nothing}
    </section>
    ${isDay ? nothing : nightBar(stats)}
    ${trapAdvice(data)}
    ${stats.can_enter_lair === "active" ? portalCard(data) : nothing}
    ${towerCard(data)} ${upgradeCard(data)}
    <section class="card">${data.cheeses.map(cheeseRow)}</section>
    ${wallCard(stats)}
    ${isDay ? nothing : aquaButton({ text: "Retreat", class_name: "retreatButton medium fluid red" })}`;
}

function fortScene({ stats }: Fort): TemplateResult {
  const { current_phase, hp, max_hp, fort: built } = stats;
  // Without a wall max_hp is 0, and the division would give NaN; such a fort has no health and no
  // sign.
  const health = max_hp > 0 ? hp / max_hp : 0;
  // With 50 of 100 left the bar is yellow, with 20 it is red, and from 66 up it gets no colour of
  // its own.
  const colour = isBroken(health) ? "red" : isWeak(health) ? "yellow" : "";
  // The level of each building decides what stands in the picture: the moat appears from level 1,
  // and slices of the two lists add weapons level by level.
  return sceneFrame([
    drawing(fort(look(stats))),
    built.m.level > 0 ? html`<i class="moat"></i>` : nothing,
    diorama([...BALLISTAS.slice(0, built.b.level), ...CANNONS.slice(0, built.c.level)]),
    max_hp > 0
      ? sceneSign(
          `Wall ${hp}/${max_hp}`,
          progressBar(health, 1, { class_name: `health ${colour}` }),
        )
      : nothing,
    current_phase === "day"
      ? nothing
      : html`<button type="button" class="helpButton helpNightButton" aria-label="Help"></button>`,
  ]);
}

/** The stages of the night, with the present one marked. */
const nightBar = (stats: FortRoxLocationStats): TemplateResult => {
  const { progress_percent, night_stages, max_hunts_until_dawn } = stats;
  // Turns the hunt at which a stage ends into a percentage of the night: a `next` of 15 out of 60
  // puts a mark at 25. With a maximum of 0 these aren't finite numbers, which is why the marks are
  // dropped below.
  const ends = Object.values(night_stages).map(({ next }) => (100 * next) / max_hunts_until_dawn);
  // Either a number or the word "Dawn". At dawn there is nothing left to count, and the sunrise
  // stands alone.
  const hunts = stats.hunts_until_dawn;
  return html`
    <div class="nightBar">
      ${progressBar(progress_percent, 100, { marks: max_hunts_until_dawn > 0 ? ends : [] })}
      <b>${hunts === "Dawn" ? "" : hunts} ${drawing(sunrise)}</b>
    </div>`;
};

const bossWarning = ({ boss_verb, boss_multiplier }: FortRoxLocationStats): TemplateResult => {
  // A multiplier of 1.5 stands for 150%. At zero the sentence about damage is left out.
  const damage = safeMathOperation(100 * boss_multiplier);
  return html`
    <p>The Dawn Destroyer mice are <em>${markup(boss_verb)}</em>!
      ${damage > 0 ? html`<br>They now do <em>${damage}% damage</em> to your wall!` : nothing}</p>`;
};

function trapAdvice({ stats, needsCheese }: Fort): Content {
  // The stats merely say that the trap's power type is wrong; which types would be right depends
  // on the phase, so the text is chosen here.
  const isWrongTrap = stats.power_type_warning === "active";
  if (stats.current_phase === "day")
    return advice(
      isWrongTrap && { text: "During the Day, only Law traps are effective!", href: "#/trap" },
    );
  // Reached at night and at dawn, when the cheese matters as well as the trap. Both warnings share
  // one box, with a line break if both apply; if neither does, `advice` gets false.
  return advice(
    (isWrongTrap || needsCheese) && {
      text: html`
        ${isWrongTrap ? "During the Night, only Shadow and Arcane traps are effective!" : nothing}
        ${isWrongTrap && needsCheese ? html`<br>` : nothing}
        ${needsCheese ? "Equip Crescent or Moon Cheese to avoid the Battering Ram Mouse!" : nothing}`,
      href: "#/trap",
    },
  );
}

/**
 * Here and in lairView `sunrise` is the cheese and hides the imported icon of that name. The arrow
 * function in `map` keeps the index from reaching itemWithName as its second argument, which takes
 * options.
 */
const portalCard = ({ portal, sunrise }: Fort): TemplateResult => html`
  <section class="card portal">
    ${[portal, sunrise].map(item => itemWithName(item))}
    ${aquaButton({ text: "Open Portal", class_name: "openLairButton medium fluid gold" })}
  </section>`;

/**
 * The row and its button have separate taps in the view: `towerMana` tells about the tower,
 * `towerButton` switches it. "Deactivate" needs a tower that is active and can be switched;
 * otherwise the button reads "Activate", greyed if switching is impossible.
 */
const towerCard = ({
  stats,
  towerMana,
  canSwitchTower,
  isTowerActive,
}: Fort): TemplateResult => html`
  <section class="card">
    ${itemRow(towerMana, {
      class_name: `towerMana ${stats.tower_status}`,
      data: { type: towerMana.type },
      side: aquaButton({
        text: canSwitchTower && isTowerActive ? "Deactivate" : "Activate",
        class_name: `towerButton small fluid ${!canSwitchTower ? "disabled explains" : isTowerActive ? "blue" : "gold"}`,
      }),
    })}
  </section>`;

/**
 * The type in each tile's data is what the view uses to find the resource to show.
 */
const upgradeCard = ({ resources, isComplete }: Fort): TemplateResult => html`
  <section class="card">
    <div class="tileRow">
      ${resources.map(item => itemWithName(item, { class_name: "resource", data: { type: item.type } }))}
    </div>
    ${aquaButton({
      text: isComplete ? "Fully Upgraded!" : "Upgrade Fort",
      class_name: `upgradeButton medium fluid ${isComplete ? "disabled explains" : "gold"}`,
    })}
  </section>`;

/**
 * The row leads to the cheese's recipe, while the button at its side arms it.
 */
const cheeseRow = (cheese: OwnedItem): TemplateResult =>
  itemRow(cheese, { href: `#/crafting/recipe/${cheese.type}`, side: armButton(cheese) });

/**
 * A max_hp of 0 means that no wall has been built, hence "None". Full health isn't considered
 * here: the button stays gold, and the view says that there is nothing to repair.
 */
const wallCard = ({ current_phase, hp, max_hp }: FortRoxLocationStats): TemplateResult => html`
  <section class="card wall">
    <p>Wall Health<br><b>${max_hp ? `${hp}/${max_hp}` : "None"}</b></p>
    ${aquaButton({
      text: "Repair Wall",
      class_name: `repairButton medium fluid ${current_phase === "day" && max_hp ? "gold" : "disabled explains"}`,
    })}
  </section>`;

function lairView({ stats, sunrise }: Fort): TemplateResult {
  // Already a percentage, unlike the wall's health, so it is measured against 100.
  const life = stats.lair_width;
  return html`
    ${sceneFrame([
      drawing(lair(look(stats))),
      sceneSign("Heart of the Meteor", progressBar(life, 100, { class_name: "health red" })),
      html`<button type="button" class="helpButton helpLairButton" aria-label="Help"></button>`,
    ])}
    ${advice(!sunrise.isArmed && { text: "Only Sunrise Cheese is effective here!" })}
    <section class="card">
      ${itemRow(sunrise, { side: armButton(sunrise) })}
      ${aquaButton({
        text: "Purchase",
        class_name: "medium fluid gold",
        href: link`#/shops/bait/${sunrise.id}`,
      })}
    </section>
    ${aquaButton({ text: "Close Portal", class_name: "closePortalButton medium fluid red" })}`;
}

/** Texts of the boxes. */
export const texts = {
  // The view shows this in place of `ready` when hp is below max_hp, so the numbers differ
  // whenever it appears.
  damaged: (hp: number, max: number) => html`
    <p>Your wall has some damage. Are you sure you want to defend your fort without first fully repairing it?</p>
    <p class="red"><b>${hp}/${max}</b></p>`,
  ready: html`
    <p>Are you ready to defend your fort?</p>
    <p>Once night falls, an unending horde of terrors will descend.</p>
    <p>Survive as long as you can!</p>`,
  retreat: html`
    <p>Are you sure you want to retreat?</p>
    <p>You will lose all progress you have made through the night but your wall will retain any remaining health.</p>`,
  // The view asks with a cost above 0, since it refuses a repair for which the player has no
  // pieces. The plural begins at 2.
  repair: (cost: number) => html`
    <p>Repairing your wall costs 1 Meteorite Piece for every bit of missing health.</p>
    <p>The repair process will use as many pieces as are necessary.</p>
    <p>This repair will cost <b>${cost}</b> Meteorite Piece${cost > 1 ? "s" : ""}</p>`,
  // Names come from the record and pass through markup. Without unlocked abilities the heading is
  // left out too.
  tower: (abilities: readonly string[]) => html`
    <p>The Mage Tower can be enchanted with many abilities! If activated, it'll use 1 Tower Mana per hunt and apply all unlocked abilities.</p>
    ${abilities.length > 0 ? html`<p><b>Abilities:</b>${abilities.map(name => html`<br>${markup(name)}`)}</p>` : nothing}`,
  sources: {
    meteorite_piece_craft_item: html`Can be found during the <b>Day</b> and <b>Night</b>, but more rare during <b>Dawn</b>.`,
    howlite_stat_item: html`Can only be found during <b>Night</b> and <b>Dawn</b>.`,
    blood_stone_stat_item: html`A rare drop during the <b>Night</b> phase. More common in <b>Dawn</b>.`,
  } as Record<string, TemplateResult>,
  dawn: html`
    <p>You have survived until dawn, but the real fight has only just begun...</p>
    <p>Make one final stand and defend your fort against the Monster of the Meteor and his company of guards!</p>
    <p>Each time you catch the Monster of the Meteor, his strength will grow. When you fail to catch any mouse during dawn, the damage done to your wall will be equal to this increased strength!</p>
    <p>Stand strong and survive for as long as you can!</p>`,
  // `hunts` is the length of the whole night, not what remains of it.
  night: (hunts: number) => html`
    <p>Night has fallen and the moon has a strange, transformative effect on these mice... Only Shadow and Arcane traps are effective.</p>
    <p>Defend against the hordes of mice for as long as you can! As you hunt, mice you fail to capture will cause damage to your wall.</p>
    <p>When your wall crumbles, you will have to retreat and repair it before you can defend your fort for another night.</p>
    <p>As the night progresses, more difficult mice will begin to appear, until eventually only Arcane traps will be effective.</p>
    <p>Survive for ${hunts} hunts in order to make it to dawn and face off with the Monster of the Meteor!</p>`,
  // The warning doesn't stop the player: the box offers the same choice with or without enough
  // cheese.
  openLair: (isShortOfCheese: boolean) => html`
    <p>Are you prepared to enter the Heart of the Meteor?</p>
    <p>Entering this place will use up 1 Veda Rov Portal Projector.</p>
    ${
      isShortOfCheese
        ? html`<p><b>You don't have enough Sunrise Cheese!</b><br>It is strongly recommended you have at least 5 pieces, and preferably 10.</p>`
        : nothing
    }`,
  closeLair: html`
    <p><b>Are you sure you want to abandon the Heart of the Meteor?</b></p>
    <p>You will need to use another Veda Rov Portal Projector to return.</p>`,
  lair: html`
    <p>Defeat the Heart of the Meteor!</p>
    <p>This mouse is only attracted to Sunrise Cheese and will weaken every time she is encountered.</p>`,
};
