/*
 * Draws the result of a climb: the floor, a note for a new record, the loot and the augmentations.
 * `towerReward` builds both loot lists with the same helper, which leaves out the heading when a
 * list is empty. Each entry becomes a tile through `lootTile`, with a badge for what brought it.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import type { RiftValourClaimResult, RiftValourLootEntry } from "#models/locationStats/rift_valour";
import tower from "#scenes/rift_valour";
import { augmentationPicture } from "#templates/views/environment_stat/RiftValourSigns";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { namedTile } from "#ui/namedTile";
import { popupTitle } from "#ui/popupTitle";
import { sceneFrame } from "#ui/scene";
import { formatShortHand } from "#utils/MathUtil";
import type { Content } from "#utils/markup";
import "./MessageRiftValourRewardView.css";

/** The mark of an entry → the code of the augmentation that has brought it. */
const SOURCES: Record<string, string> = {
  robbery_slot_a: "hr",
  research_slot_b: "sr",
  e: "er",
};

/**
 * Cache entries with a quantity of 0 are dropped before the list is built, so a cache of nothing
 * but zeros shows no heading. The mouse loot is listed as it comes.
 */
export const towerReward = (
  { floor, new_floor_record, cache_loot, loot_log, augmentations }: RiftValourClaimResult,
  fuel: string | undefined,
): TemplateResult => {
  const list = (title: string, loot: readonly RiftValourLootEntry[]) =>
    loot.length > 0
      ? html`
        <h3>${title}</h3>
        <div class="loot">${loot.map(entry => lootTile(entry, fuel))}</div>`
      : nothing;
  return html`
    ${popupTitle(html`Floor ${floor} Cache`)}
    ${new_floor_record ? html`<p class="record">New Highest Floor!</p>` : nothing}
    ${sceneFrame(drawing(tower({ floor: "cache" })))}
    <section class="panel">
      ${list(
        "Cache Loot",
        cache_loot.filter(({ quantity }) => quantity !== 0),
      )}
      ${list("Mouse Loot", loot_log)}
    </section>
    <div class="augmentations">
      ${augmentations.map(
        ({ type, is_active }) =>
          html`<span class=${is_active ? "active" : "inactive"}>${augmentationPicture(type)}</span>`,
      )}
    </div>
    ${aquaButton({ text: "Close", class_name: "closeRewardButton gold medium fluid" })}`;
};

const lootTile = (
  { type, thumb, quantity, css_class, ...entry }: RiftValourLootEntry,
  fuel: string | undefined,
): TemplateResult => {
  // The name known to the object factory wins; the entry's own name fills in when the item or its
  // name isn't found.
  const name = globals.objectFactory.getItem(type)?.get("name") ?? entry.name;
  // The mark "f" stands for the fuel and gets its picture. Others go through `SOURCES`, so "e"
  // becomes "er"; an unlisted mark becomes an empty code. The badge is drawn only if the result is
  // truthy.
  const source: Content =
    css_class === "f" ? picture(fuel) : augmentationPicture(SOURCES[css_class] ?? "");
  return namedTile({
    name,
    image: picture(thumb, name),
    count: formatShortHand(quantity),
    badges: source ? html`<span class="boosts">${source}</span>` : nothing,
  });
};
