/** The shops of the desert market. Who holds a shop's `stat_item` has rebuilt it. */
export const SHOPS = {
  bait: { stat_item: "desert_city_cheese_shoppe_stat_item" },
  general: { stat_item: "desert_city_gen_store_stat_item" },
  trapsmith: { stat_item: "desert_city_trapsmith_stat_item" },
  trinket: { stat_item: "desert_city_charm_shoppe_stat_item" },
  map_piece: { stat_item: "desert_city_cartographer_stat_item" },
};
