/*
 * Lets a new hunter choose a training trap once, then hands over the parts and arms the trap with
 * them.
 */
import { feature } from "../feature";
import { give } from "../player";
import { ERROR, refuse } from "../protocol";

const TRAINING_TRAPS = ["high_tension_spring_weapon", "hot_tub_weapon"];
const FIRST_CHEESE = 3;

export const tutorial = feature({
  paths: {
    /** Each hunter gets one of the training traps, on a base and with a little cheese. */
    "action/tutorialtrapchoice"({ player, form, world }) {
      // An armed weapon is the sign that the choice has been made.
      if (player.trap.weapon_id) refuse("You have picked a trap before.", ERROR.invalidRequest);
      const choice = TRAINING_TRAPS.find(type => type === form.text("type"));
      if (!choice) refuse("That is no training trap.");
      const { idOf } = world;
      // The same ids serve for giving and for arming, so the trap holds just what the player
      // received.
      const armed = {
        weapon_id: idOf(choice),
        base_id: idOf("wooden_base"),
        bait_id: idOf("cheddar_cheese"),
      };
      give(player, armed.weapon_id);
      give(player, armed.base_id);
      give(player, armed.bait_id, FIRST_CHEESE);
      Object.assign(player.trap, armed);
      return { choice };
    },
  },
});
