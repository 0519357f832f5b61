import { DRAGON_SHARD } from "#models/EventData";
import { eventFinder } from "#models/events/eventFinder";
import { record, yes } from "#utils/read";

export const readDragonShard = record({ is_active: yes });
export const dragonShardOf = eventFinder(DRAGON_SHARD, readDragonShard);
