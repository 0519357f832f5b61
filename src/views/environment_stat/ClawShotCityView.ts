/*
 * Ties the town's page to the server: stats and inventory become the values that the template
 * draws, and taps become actions. Upgrading, discarding and claiming are action words sent to one
 * quest, while opening the poster and buying dust use the general item and shop actions. The
 * upgrade and discard buttons ask before anything is sent. Discarding first fetches the poster's
 * map, and the question that follows is also given the claim as a possible outcome.
 */
import { openItem } from "#actions/openItem";
import { buyProduct } from "#actions/trade";
import { fetchMap } from "#actions/treasureMap";
import { closeThen, showBox } from "#core/screen/showBox";
import { storeProduct } from "#core/store/storeProduct";
import { globals } from "#globals";
import {
  type ClawShotCityLocationStats,
  readClawShotCity,
} from "#models/locationStats/claw_shot_city";
import { mapsOf } from "#models/TreasureMapSummary";
import { clawShotCity, hints } from "#templates/views/environment_stat/ClawShotCityView";
import { showRewards } from "#ui/rewards";
import { confirmAction } from "#utils/NativeUIUtil";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";
import { askToGo } from "#views/treasure_map/endOfMap";

/**
 * The upgrade, the discard and the claim all go to this quest and differ only in the action word.
 */
const QUEST = "special_treasure_map";
const POSTER = "wanted_poster_convertible";
const DUST = "rare_map_dust_stat_item";
const NOT_FOLLOWING = "Are you currently following a wanted poster?";

/**
 * A town with a wanted poster: first the player catches a gang's accomplices, then the ringleader, and the
 * Marshall pays.
 */
export class ClawShotCityView extends HeadsUpDisplayView<ClawShotCityLocationStats> {
  protected override readStats = readClawShotCity;
  /**
   * The selectors must match the class names that the template gives its buttons and rows; a name
   * changed on one side only leaves a button without effect.
   */
  protected override taps = {
    ".openPosterButton": () => this.openPoster(),
    ".upgradePosterButton": () => this.askToUpgrade(),
    ".buyRareMapDustButton": () => this.buyDust(),
    ".discardPosterButton": () => this.askToDiscard(),
    ".claimRewardButton": () => this.claim(),
    ".showHintOnClick": ({ dataset }: HTMLElement) => {
      const hint = hints[dataset.hinttype ?? ""];
      if (hint) showBox(hint.title, hint.message);
    },
  };

  /**
   * The stats name mice and items only by type, so the models are looked up here and the template
   * gets them ready to draw.
   */
  protected override content() {
    const { objectFactory } = globals;
    const { wanted, boss, reward_type } = this.stats;
    // Serves the accomplices and the ringleader alike, since both have a type and a flag for being
    // caught.
    const face = ({ type, is_caught }: ClawShotCityLocationStats["wanted"][number]) => ({
      mouse: objectFactory.getMouseByType(type),
      isCaught: is_caught,
    });
    return clawShotCity({
      stats: this.stats,
      bountyHunter: objectFactory.getMouseByType("bounty_hunter"),
      gang: wanted.map(face),
      boss: boss && face(boss),
      dust: this.owned(DUST),
      reward: reward_type ? this.owned(reward_type) : undefined,
      foolsGold: this.owned("fools_gold_stat_item"),
    });
  }

  private openPoster(): void {
    openItem(globals.objectFactory.getItem(POSTER), 1, {
      ended: this.redraw,
      // A refusal is explained by a treasure map that is still open, and the box offers the way to
      // it.
      refused: () =>
        showBox(
          "Couldn't open Poster",
          "You are currently on a Treasure Map. You must finish/leave your Treasure Map before starting a Wanted Poster!",
          {
            showCloseButton: true,
            buttonText: "Go to Treasure Maps",
            buttonHref: "#/tasks/page/treasure",
          },
        ),
    });
  }

  private askToUpgrade(): void {
    confirmAction({
      title: "Upgrading",
      message: "Do you want to use 1 Rare Map Dust on this Wanted Poster to DOUBLE the rewards?",
      confirm_btn_text: "Use",
      callback: () => this.upgrade(),
    });
  }

  /**
   * Reached in two ways: after the question of `askToUpgrade`, and straight from the box that
   * follows a purchase of dust, where the tap on “Upgrade Now” is consent enough.
   */
  private upgrade(): void {
    this.postActionQuest("upgrade", QUEST, {
      // Reads the stats when it is called, not when the action leaves, so it sees the flag as it
      // stands by then.
      proof: () => this.stats.upgraded,
      refusal: "Couldn't upgrade poster",
      refusalText:
        "Either the poster has already been upgraded, or you don't have enough Rare Map Dust",
    });
  }

  /**
   * The product is looked up at the tap. If the store has none, the player is told so and no
   * purchase is sent.
   */
  private buyDust(): void {
    const product = storeProduct("rare_map_dust");
    if (!product) {
      showBox("Come back later!", "Rare Map Dust will be on sale soon");
      return;
    }
    buyProduct(product, {
      success: () =>
        showBox("Great!", "You've obtained some Rare Map Dust", {
          buttonClassName: "gold fluid small",
          extraButtons: [
            {
              buttonText: "Upgrade Now",
              buttonClassName: "green fluid small",
              buttonCallback: closeThen(() => this.upgrade()),
            },
          ],
        }),
    });
  }

  /**
   * The id is read once, before the wait. The map that is fetched and the poster that is discarded
   * are thus the same, even if the player's maps change meanwhile.
   */
  private async askToDiscard(): Promise<void> {
    const id = mapsOf(this.model).poster?.id;
    // Only defined here and handed on: it runs if the player chooses to discard, and even then it
    // asks once more.
    const discard = () =>
      confirmAction({
        title: "Discard Wanted Poster",
        message:
          "Are you sure you want to discard this Wanted Poster? Any followers will be removed, and any progress will be lost.",
        confirm_btn_text: "Discard",
        // Without a known id the field is left out of the data rather than sent as undefined.
        callback: () =>
          this.postActionQuest("discard", QUEST, {
            data: id === undefined ? {} : { treasure_map_id: id },
            refusal: "Couldn't discard poster",
            refusalText: NOT_FOLLOWING,
          }),
      });
    // With no id there is nothing to fetch, and the question is asked without a map. The empty
    // error handler keeps a failed fetch from showing a message of its own.
    const map =
      id === undefined ? undefined : await fetchMap(id, { message: "Loading...", error: () => {} });
    // The player may have left during the fetch; the question must not appear over another page.
    if (!this.isClosed) askToGo(map, () => this.claim(), discard);
  }

  /**
   * Runs from the button of the reward box and also as one of the outcomes of `askToDiscard`.
   */
  private claim(): void {
    // The reward is read now, because the reply clears it.
    const { reward_type } = this.stats;
    this.postActionQuest("claim", QUEST, {
      proof: this.proofBy(({ phase }) => phase),
      refusal: "Couldn't claim reward",
      refusalText: NOT_FOLLOWING,
      // Shows one piece of the reward kept from before the request, or an empty list if the stats
      // named none.
      success: () => showRewards("Well done!", reward_type ? [[reward_type, 1]] : []),
    });
  }
}
