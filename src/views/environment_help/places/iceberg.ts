/*
 * Supplies the slides about the Iceberg as constant data, which findSlideShow loads for the type
 * iceberg by asking for ./places/iceberg.ts. The texts are ordinary strings, so the module needs
 * no lit-html, and its one import is a type that disappears when compiled.
 */
import type { SlideShow } from "#views/SlideShowView";

/**
 * The slides follow a run from top to bottom: going down, being pushed back, drilling, then the
 * loot and where to take it. "All of your loot" relies on the slides about generals and chests
 * standing before it.
 */
export const slideShow: SlideShow = {
  title: "Iceberg",
  slides: [
    {
      text: "Your goal is to hunt your way down into the Iceberg and defeat the mice that have infested it!",
      mouse: "icewing",
    },
    {
      text: "With each successful hunt, you'll travel further down into the Iceberg. Use Wax Charms to help you go down even faster!",
      item: "wax_trinket",
    },
    {
      text: "Failed hunts will push you backwards, taking away some of your progress! To avoid this, use Sticky Charms.",
      item: "sticky_trinket",
    },
    {
      text: "With Drill Charges, you can drill 20 feet down up to a certain number of times during each Iceberg run.",
      item: "drill_charge_stat_item",
    },
    {
      text: "Along the way, you'll encounter powerful Mouse Generals. Try not to drill past them, or you'll miss out on their valuable loot.",
      item: "cold_fusion_crafting_item",
      isNameless: true,
    },
    {
      text: "Complete the Iceberg quickly to salvage the Treasure Chests from the crushing pressure of the iceberg.",
      item: "iceberg_treasure_chest_convertible",
    },
    {
      text: "Then, bring all of your loot to the Slushy Shoreline's General Store to craft them into powerful trap components.",
      item: "spiked_base_blueprints_crafting_item",
      isNameless: true,
    },
    {
      text: "Be careful! The deeper you go down, the more dangerous the mice will be. Good luck!",
    },
  ],
};
