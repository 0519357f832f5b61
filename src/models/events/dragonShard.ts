/*
 * Finds the event's record, which can be present while `is_active` is false.
 */
import { DRAGON_SHARD, eventFinder } from "#models/EventData";
import { record, yes } from "#utils/read";

export const readDragonShard = record({ is_active: yes });
export const dragonShardOf = eventFinder(DRAGON_SHARD, readDragonShard);
