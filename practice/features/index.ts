import type { Feature } from "../call";
import { accountSettings } from "./accountSettings";
import { accounts } from "./accounts";
import { catalogue } from "./catalogue";
import { client } from "./client";
import { crafting } from "./crafting";
import { dailyReward } from "./dailyReward";
import { events } from "./events";
import { friends } from "./friends";
import { hunts } from "./hunt";
import { itemUse } from "./itemUse";
import { journal } from "./journal";
import { kingsCalibrator } from "./kingsCalibrator";
import { marketplace } from "./marketplace";
import { news } from "./news";
import { offers } from "./offers";
import { player } from "./player";
import { premium } from "./premium";
import { quests } from "./quests";
import { shops } from "./shops";
import { tournament } from "./tournament";
import { trap } from "./trap";
import { trapFavourites } from "./trapFavourites";
import { travel } from "./travel";
import { tutorial } from "./tutorial";
import { zurerirori } from "./zurerirori";

/** A new feature is one more file beside this one and one more name in this list. */
export const features: Feature[] = [
  client,
  catalogue,
  accounts,
  tutorial,
  accountSettings,
  player,
  hunts,
  trap,
  trapFavourites,
  itemUse,
  kingsCalibrator,
  crafting,
  shops,
  marketplace,
  travel,
  journal,
  dailyReward,
  news,
  offers,
  premium,
  events,
  zurerirori,
  friends,
  tournament,
  // Last, so that a quest which belongs to no place can have a path in another feature.
  quests,
];
