import type { OwnedItem } from "#models/ownedItem";
import { showItem } from "#ui/itemBox";

/** Tells about the bottled wind, which fills the sails on an island and can be bought. */
export const showBottledWind = (wind: OwnedItem): void =>
  showItem(wind, {
    buttonText: "Buy More",
    buttonClassName: "buyButton gold medium fluid",
    buttonHref: "#/shops/premium/search/Bottled",
  });
