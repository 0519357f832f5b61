/*
 * Picks what the player sees once a hunt is over. A due daily reward comes first; failing that, a
 * player whose horn must rest gets either an advertisement or, if the login is still to be
 * created, a prompt to sign up. The choice is one `if` chain, so a single branch runs.
 */
import { isRewardDue } from "#models/DailyReward";
import type { UserModel } from "#models/UserModel";
import { showPopup } from "#ui/showPopup";
import { showAd, showQuickPlacement } from "#utils/FullScreenZFPlacementUtil";
import {
  canSeeCreateLoginPrompt,
  hasCompletedCreateLogin,
  hasCompletedIntro,
} from "#utils/IntroV2Util";
import { MessageDailyRewardView } from "#views/MessageDailyRewardView";

const MIN_TURNS_FOR_REWARDS = 30;
/** Minutes. */
const WEEK = 7 * 24 * 60;
const SIGN_UP_PICTURE = "images/views/fullscreen_zf_placement/sign_up_promo";

/** Shows one thing after a hunt at most: the daily reward or, while the horn rests, an offer. */
export function followUpHunt(user: UserModel, { canReward }: { canReward: boolean }): void {
  if (canReward && canHaveReward(user))
    showPopup(new MessageDailyRewardView({ model: user }), {
      showCloseButton: false,
      replace: false,
    });
  else if (user.isActiveTurnAllowed()) return;
  else if (hasCompletedCreateLogin() || !canSeeCreateLoginPrompt()) showAd("hunt_result_closed");
  else
    showQuickPlacement({
      namespace: "create_login",
      image_320: `${SIGN_UP_PICTURE}_320.jpg`,
      image_640: `${SIGN_UP_PICTURE}_640.jpg`,
      delay: WEEK,
      callback: () => showSignUp(user),
    });
}

/**
 * A player with exactly 30 turns qualifies; 29 are too few.
 */
const canHaveReward = (user: UserModel): boolean =>
  hasCompletedIntro() && user.get("num_active_turns") >= MIN_TURNS_FOR_REWARDS && isRewardDue(user);

/**
 * Loads the view's code when called, not along with this module.
 */
async function showSignUp(model: UserModel): Promise<void> {
  const { CreateUserNameView } = await import("#views/CreateUserNameView");
  showPopup(new CreateUserNameView({ model }), { outlivesScreen: true });
}
