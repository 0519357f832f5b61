/*
 * Shows one room of the factory and sends the player's wish to upgrade or enter it. Each rendering
 * reads the level and the current room from the user model, so it follows the stats. Upgrading
 * passes through a question first, entering does not, and both end in the same method, which
 * compares the stats before and after.
 */
import { postFactoryAction } from "#actions/superBrieFactory";
import { globals } from "#globals";
import { costsOf } from "#models/cost";
import { type FactoryRoom, readSuperBrieFactory } from "#models/locationStats/super_brie_factory";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { factoryRoom } from "#templates/views/environment_stat/MessageBirthdayRoomView";
import { ask } from "#ui/ask";
import { View } from "#ui/View";
import { markup } from "#utils/markup";

/**
 * The room carries its fixed description and costs; its progress is looked up in the stats by room
 * type.
 */
interface Options {
  model: UserModel;
  room: FactoryRoom;
  /** Mice that work in the room. */
  mice: readonly string[];
}

/** A room of the factory, with what it brings at each level. It closes with each action. */
export class MessageBirthdayRoomView extends View {
  protected override taps = {
    ".upgradeButton": () => this.askToUpgrade(),
    ".enterButton": () => this.act("travel", "Entering..."),
  };

  constructor(private readonly options: Options) {
    super("factoryRoomView");
  }

  protected override content() {
    const { model, room, mice } = this.options;
    const { factory_atts } = model.read("location_stats", readSuperBrieFactory);
    const { level, can_upgrade_levels, current_room } = factory_atts;
    // The level in the stats wins, and a level of 0 counts as present. The room's own level is
    // used only when the stats have no entry for this type.
    const current = level[room.type] ?? room.level;
    return factoryRoom({
      room,
      current,
      material: ownedItem(model, room.factory_item),
      levels: room.levels.map(({ effect_name, cost }) => ({
        effect: effect_name,
        costs: costsOf(model, cost),
      })),
      mice: mice.map(type => globals.objectFactory.getMouseByType(type)),
      isComplete: room.levels.length === current,
      canUpgrade: can_upgrade_levels[room.type] ?? false,
      isHere: current_room === room.type,
    });
  }

  /**
   * The popup stays open behind the question, because closing is left to act().
   */
  private askToUpgrade(): void {
    const { name } = this.options.room;
    ask(markup(name), "Upgrade this room?", { yes: "Upgrade" }, () =>
      this.act("upgrade", "Upgrading..."),
    );
  }

  /**
   * Both actions send only the room's type; the action name tells them apart.
   */
  private act(action: string, message: string): void {
    this.close();
    const { model, room } = this.options;
    // Puts the two values that an action can change into one string. Entering changes the first
    // part and upgrading the second, as from "x 1" to "x 2", so one comparison serves both.
    const look = () => {
      const { level, current_room } = model.read(
        "location_stats",
        readSuperBrieFactory,
      ).factory_atts;
      return `${current_room} ${level[room.type]}`;
    };
    // This must be read before the request goes out, or there would be no old state to compare
    // with.
    const before = look();
    postFactoryAction(action, {
      data: { type: room.type },
      message,
      // Reads the stats afresh on each call, so it turns true once the model shows another room or
      // level.
      proof: () => look() !== before,
    });
  }
}
