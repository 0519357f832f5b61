import type { RiftValourLocationStats } from "#models/locationStats/rift_valour";

type Climb = Pick<RiftValourLocationStats, "can_claim" | "floor"> & {
  state?: string;
  floor_data: { id: number; type: number }[];
};

/** The kind of floor on which the player is, or what is to be seen at the tower's door. */
export const getFloor = ({ state, can_claim, floor, floor_data }: Climb) =>
  state === "tower"
    ? (floor_data.find(({ id }) => id === floor)?.type ?? 1)
    : can_claim
      ? "cache"
      : "entrance";
