import { type Deed, runOrFindOut } from "#actions/findOut";
import { watchBag } from "#actions/watchBag";
import type { Found } from "#ui/rewards";

interface Claim<Reply> extends Omit<Deed<Reply>, "success"> {
  /** After a lost answer there is no reply; `gains` is what the player owns now and didn't before. */
  success?: (reply: Reply | undefined, gains: readonly Found[]) => void;
}

/** Claims what the player has earned. `isWaiting` tells whether there is still something to claim. */
export function claimReward<Reply>(
  path: string,
  isWaiting: () => unknown,
  { success, ...answers }: Claim<Reply>,
): Promise<boolean> {
  const bag = watchBag();
  return runOrFindOut<Reply>(
    path,
    {
      message: "Claiming...",
      ...answers,
      success: reply =>
        success?.(
          reply,
          bag.listGains().map(({ type, quantity }) => [type, quantity]),
        ),
    },
    { what: "your reward", done: "was claimed" },
    () => !isWaiting(),
  );
}
