/** Room of the giants' castle → its loot. The others are a surprise. */
export const CASTLE_LOOT: Record<string, string> = {
  magic_bean: "magic_bean_stat_item",
  lapis_bean: "lavish_lapis_bean_stat_item",
  ruby_bean: "royal_ruby_bean_stat_item",
  string: "golden_harp_string_stat_item",
  egg: "golden_goose_egg_stat_item",
};
