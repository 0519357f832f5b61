import { type OwnedItem, ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";

/** One line of a price: what the player has of the item, and what he has to give. */
export interface Cost extends OwnedItem {
  needed: number;
}

/** For a price as the server writes it: item type to number, 0 for nothing, null without any. `times`: so many are bought. */
export const costsOf = (user: UserModel, price: Record<string, number> | null, times = 1): Cost[] =>
  Object.entries(price ?? {})
    .filter(([, number]) => number > 0)
    .map(([type, number]) => ({ ...ownedItem(user, type), needed: number * times }));

export const isMissing = ({ quantity, needed }: Cost): boolean => quantity < needed;

export const canPay = (costs: readonly Cost[]): boolean => !costs.some(isMissing);

/** How often the player can pay it; without costs there is no limit. */
export const timesPayable = (costs: readonly Cost[]): number =>
  Math.min(...costs.map(({ quantity, needed }) => Math.floor(quantity / needed)));
