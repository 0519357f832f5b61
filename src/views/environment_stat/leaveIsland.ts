/*
 * Handles the wish to leave a floating island. Until the enemy has been encountered, a box
 * refuses; afterwards a question lists the consequences, and the leave callback is passed on to
 * it. The wording depends on whether there is an enemy, whether it is beaten, and which of three
 * kinds of island this is.
 */
import { html, nothing } from "lit-html";
import { showBox } from "#core/screen/showBox";
import type { FloatingIslandsHuntingSiteAtts } from "#models/locationStats/floating_islands";
import { ask } from "#ui/ask";
import type { Content } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import { enemyTitle } from "#views/environment_stat/FloatingIslandsUtil";

/**
 * Leaves an island. Before the player has met its warden, that isn't possible; after that, a box tells what
 * they would leave behind.
 */
export function leaveIsland(site: FloatingIslandsHuntingSiteAtts, leave: () => void): void {
  const title = "Leave Island";
  const enemy = enemyTitle(site);
  // High tier takes precedence: a vault island counts as the palace only if it isn't a high tier
  // one. The texts below test in the same order.
  const isPalace = !site.is_high_tier_island && site.is_vault_island;
  if (!site.has_encountered_enemy) {
    const place = isPalace ? "the Sky Palace" : "this island";
    showBox(title, `You cannot leave ${place} until the ${enemy} has been encountered.`, {
      showCloseButton: true,
    });
    return;
  }
  // True only while an existing enemy is undefeated. On an island without an enemy it is false, so
  // the player departs and doesn't retreat.
  const isFlight = site.has_enemy && !site.has_defeated_enemy;
  const message = html`
    <p>Are you sure you want to leave?</p>
    ${site.has_enemy ? (isFlight ? flight(site, enemy, isPalace) : victory(site, enemy, isPalace)) : html`<p>There is no enemy to defeat on this island.</p>`}
    ${
      site.has_treasure_trove
        ? nothing
        : html`<p>If you fully explore this ${isPalace ? "vault" : "island"} before leaving then you'll receive an additional reward!</p>`
    }
    <p>You will return to the Launch Pad.</p>`;
  // The callback isn't called here but handed to ask. The red button goes with leaving an
  // undefeated enemy.
  ask(
    title,
    message,
    isFlight ? { yes: "Retreat", yesClassName: "red medium fluid" } : { yes: "Depart" },
    leave,
  );
}

/**
 * The text for a beaten enemy. The remaining hunts matter only on an ordinary island, where the
 * player may stay and explore; the two other kinds speak of completing an expedition.
 */
function victory(site: FloatingIslandsHuntingSiteAtts, enemy: string, isPalace: boolean): Content {
  const hunts = site.hunts_remaining;
  return html`
    <p class="green">You have defeated the ${enemy}!</p>
    ${
      site.is_high_tier_island
        ? html`<p>Leaving now will complete your expedition to the High Altitude islands.</p>
            <p>You will be able to hunt down the wardens again and encounter a new paragon!</p>`
        : isPalace
          ? html`<p>Leaving now will complete your expedition to the Sky Palace.</p>
              <p>You will need to use more Storm Cells in order to return.</p>`
          : html`<p>You can leave now or continue to explore for another ${hunts} ${pluralize("hunt", hunts)} in search of more loot.</p>`
    }`;
}

/**
 * The counterpart of victory for an undefeated enemy: it tells what has to be done again or paid
 * again after leaving.
 */
const flight = (
  site: FloatingIslandsHuntingSiteAtts,
  enemy: string,
  isPalace: boolean,
): Content => html`
  <p class="red"><b>You have yet to defeat the ${enemy}!</b></p>
  ${
    site.is_high_tier_island
      ? html`<p>Leaving now will abandon your High Altitude expedition!</p>
          <p class="red">You will have to defeat the wardens again.</p>`
      : isPalace
        ? html`<p>Leaving now will abandon your Sky Palace expedition!</p>
            <p class="red"><b>You will need to use more Storm Cells in order to return.</b></p>`
        : html`<p>You can retreat but you will have to face this warden again.</p>`
  }`;
