/*
 * Shows a breakdown of mice by difficulty that its owner supplies, together with live facts about
 * the trap and the location. The view does not fetch the breakdown itself. When the trap or the
 * location changes it triggers "refresh", and the owner answers by passing new data to update(),
 * which renders it.
 */
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import { getSpecialName } from "#models/places/getSpecialName";
import type { TrapEffectiveness } from "#models/TrapEffectiveness";
import type { UserModel } from "#models/UserModel";
import { type Difficulty, trapEffectiveness } from "#templates/views/TrapEffectivenessView";
import { View } from "#ui/View";
import { markup } from "#utils/markup";

interface Options {
  model: UserModel;
  data: TrapEffectiveness;
}

/**
 * Written in lower case because getDifficulty() lowers the server's name before comparing.
 */
const IMPOSSIBLE = "impossible";
/**
 * Ratings that are not listed, such as 1 or undefined, fall through to "Very Poor" in
 * levelToText().
 */
const LEVELS: Record<string, string> = { 5: "Excellent", 4: "Strong", 3: "Medium", 2: "Mild" };

/** A trap's overall rating, 1 to 5, in words. */
export const levelToText = (rating: number | string | undefined): string =>
  LEVELS[rating ?? ""] ?? "Very Poor";

/** The chances of the armed trap against each mouse of the place. */
export class TrapEffectivenessView extends View<{ refresh: [] }> {
  protected override taps = {
    ".impossible .powerType": () =>
      showBox(
        "Impossible to catch!",
        markup(`${this.getPowerType()?.get("name")} type traps have no effect on these mice.`),
      ),
  };

  constructor(private readonly options: Options) {
    super("screen trapEffectivenessView");
    const { model } = options;
    // A plain redraw would not do here: the breakdown still belongs to the old trap until new data
    // arrives.
    this.listenTo(model.getTrap(), "change", () => this.trigger("refresh"));
    this.listenTo(model, "change:environment_id", () => this.trigger("refresh"));
  }

  /**
   * Stores the data first, since content() reads it from the options during the render.
   */
  update(data: TrapEffectiveness): void {
    this.options.data = data;
    this.render();
  }

  protected override content() {
    const { model, data } = this.options;
    // Rating and luck are read from the trap at each render, not from the data. A rating of 4 with
    // a lucky setup reads "Strong, Lucky".
    const { overall_rating, has_lucky_setup } = model.getTrap().attributes;
    const environment = model.getEnvironment();
    return trapEffectiveness({
      location: environment && getSpecialName(model, environment),
      powerType: this.getPowerType()?.attributes,
      effectiveness: `${levelToText(overall_rating)}${has_lucky_setup ? ", Lucky" : ""}`,
      difficulties: Object.entries(data.breakdown).map(entry => this.getDifficulty(...entry)),
    });
  }

  /**
   * Turns one entry of the breakdown, a name with its mouse ids, into a card. An entry such as
   * "Impossible" with two ids gives a crossed card with two mice, each coloured or grey by the
   * player's own catches.
   */
  private getDifficulty(name: string, ids: readonly number[]): Difficulty {
    const caught = this.options.model.getUserMouseCollection();
    return {
      name,
      isImpossible: name.toLowerCase() === IMPOSSIBLE,
      mice: ids.map(id => ({
        mouse: globals.objectFactory.getMouse(id),
        isCaught: caught.hasCaughtMouse(id),
      })),
    };
  }

  /**
   * Looked up from the trap at each call, so the summary and the explanation box follow the armed
   * trap. Callers allow for an unknown type.
   */
  private getPowerType() {
    return globals.objectFactory.getPowerType(this.options.model.getTrap().getPowerType());
  }
}
