import { type Opened, openItem } from "#actions/openItem";
import { showBox } from "#core/screen/showBox";
import type { ItemModel } from "#models/ItemModel";
import { isYes } from "#models/Model";
import { addUp, showRewards } from "#ui/rewards";
import { markup, plainText } from "#utils/markup";
import { toList } from "#utils/ObjectUtil";

/** Opens a number of convertibles and shows what was inside. */
export function openConvertible(item: ItemModel, quantity: number): void {
  openItem(item, quantity, {
    success: reply => showContents(item, quantity, reply ?? {}),
  });
}

function showContents(item: ItemModel, quantity: number, reply: Opened): void {
  const { aura_custom_message } = reply;
  const rewards = toList(reply.rewards);
  const { action_verb, action_description } = item.attributes;
  const isScrollCase = isYes(item.get("is_scroll_case"));
  const showFound = () => {
    const what = quantity === 1 || isScrollCase ? "this item" : "these items";
    showRewards(
      `You ${plainText(action_verb || "open").toLowerCase()} ${what} and find:`,
      addUp(rewards.map(({ type, quantity }) => [type, quantity])),
    );
  };

  if (isScrollCase) {
    if (rewards.length > 0) showFound();
    showBox("Opened!", "Start hunting mice to find treasure!", {
      buttonText: "View",
      buttonClassName: "medium green fluid",
      buttonHref: `#treasuremap/id/${reply.treasure_map_id ?? ""}`,
      showCloseButton: true,
      // The box comes after what was found.
      replace: rewards.length === 0,
    });
  } else if (aura_custom_message)
    showBox(markup(action_description), markup(aura_custom_message), {
      extraClassName: "auraReward",
    });
  else if (rewards.length > 0) showFound();
  else showBox("Success!", undefined);
}
