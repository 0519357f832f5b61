import { type OwnedItem, ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";

/** One line of a price: the number of an item that the player has, and the number that they have to give. */
export interface Cost extends OwnedItem {
  needed: number;
}

/**
 * The lines of a price as the server writes it: item type → number, 0 for nothing, null without any. `times`:
 * the number of pieces.
 */
export const costsOf = (user: UserModel, price: Record<string, number> | null, times = 1): Cost[] =>
  Object.entries(price ?? {})
    .filter(([, number]) => number > 0)
    .map(([type, number]) => ({ ...ownedItem(user, type), needed: number * times }));

/** The lines of a price that the server writes as a list. */
export const listedCosts = (
  user: UserModel,
  price: readonly { type: string; quantity: number }[],
): Cost[] => price.map(({ type, quantity }) => ({ ...ownedItem(user, type), needed: quantity }));

export const isMissing = ({ quantity, needed }: Cost): boolean => quantity < needed;

export const canPay = (costs: readonly Cost[]): boolean => !costs.some(isMissing);

/** The number of times that the player can pay; without costs there is no limit. */
export const timesPayable = (costs: readonly Cost[]): number =>
  Math.min(...costs.map(({ quantity, needed }) => Math.floor(quantity / needed)));
