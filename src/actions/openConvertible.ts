/*
 * Passes a convertible to openItem and turns what comes back into boxes on the screen. The success
 * callback also runs when openItem has to build the result from gains, so showContents can meet a
 * result with rewards but no map id.
 */
import { openItem } from "#actions/openItem";
import { showBox } from "#core/screen/showBox";
import type { ItemModel } from "#models/ItemModel";
import type { OpenedItem } from "#models/OpenedItem";
import { addUp, showRewards } from "#ui/rewards";
import { markup, plainText } from "#utils/markup";

/** Opens a number of convertibles and shows what was inside. */
export function openConvertible(item: ItemModel, quantity: number): void {
  openItem(item, quantity, { success: opened => showContents(item, quantity, opened) });
}

/**
 * The first match decides: a scroll case, then a custom message, which takes the place of the
 * rewards list, then rewards, then a bare "Success!".
 */
function showContents(item: ItemModel, quantity: number, opened: OpenedItem): void {
  const { aura_custom_message, rewards, treasure_map_id } = opened;
  const { action_verb, action_description, is_scroll_case: isScrollCase } = item.attributes;
  // With quantity 3, no action_verb and no scroll case, the title is "You open these items and
  // find:".
  const showFound = () => {
    const what = quantity === 1 || isScrollCase ? "this item" : "these items";
    showRewards(
      `You ${plainText(action_verb || "open").toLowerCase()} ${what} and find:`,
      addUp(rewards.map(({ type, quantity }) => [type, quantity])),
    );
  };

  // Found rewards must be shown first, because the map box replaces nothing when there are some.
  if (isScrollCase) {
    if (rewards.length > 0) showFound();
    showBox("Opened!", "Start hunting mice to find treasure!", {
      buttonText: "View",
      buttonClassName: "medium green fluid",
      // The id is lost with the answer.
      buttonHref: treasure_map_id ? `#/treasuremap/id/${treasure_map_id}` : "#/treasuremap",
      showCloseButton: true,
      // The box comes after what was found.
      replace: rewards.length === 0,
    });
  } else if (aura_custom_message) showBox(markup(action_description), markup(aura_custom_message));
  else if (rewards.length > 0) showFound();
  else showBox("Success!", undefined);
}
