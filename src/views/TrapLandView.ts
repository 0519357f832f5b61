import { findScene } from "#drawings/findScene";
import { getScenery } from "#models/getScenery";
import { getLook } from "#models/locationStats";
import type { UserModel } from "#models/UserModel";
import { backdrop } from "#scenes/high/backdrop";
import { isKnownPlace } from "#ui/land";
import { View } from "#ui/View";
import { quietMoment } from "#utils/quietMoment";

/** The last picture. The next camp has it at once. */
let last: { key: string; place: string; image: HTMLImageElement } | undefined;

/** The place in which the trap stands, as it looks now. Until it is drawn, the camp shows the colours of its land. */
export class TrapLandView extends View {
  private wanted = "";

  constructor(private readonly user: UserModel) {
    super();
    // It has faded in before.
    last?.image.classList.remove("coming");
    this.listenTo(user, "change:environment_id", this.update);
    this.listenTo(user, "change:location_stats", this.update);
    this.listenTo(user.getTrap(), "change:bait_id", this.update);
    this.listenTo(user.getInventory(), "update", this.update);
  }

  protected override begin(): void {
    this.update();
  }

  protected override content() {
    return last?.place === getScenery(this.user) ? last.image : undefined;
  }

  private readonly update = async (): Promise<void> => {
    const place = getScenery(this.user);
    const look = getLook(this.user);
    const key = JSON.stringify([place, look]);
    if (key === this.wanted) return;
    this.wanted = key;
    this.redraw();
    if (key === last?.key || !isKnownPlace(place)) return;
    const scene = await findScene(place, look).catch(() => undefined);
    // The trap and the horn come first.
    await quietMoment();
    if (this.wanted !== key || this.isClosed) return;
    if (!scene) {
      // The next reply tries again.
      this.wanted = "";
      return;
    }
    const image = new Image();
    image.alt = "";
    image.src = backdrop(place, scene, look);
    await image.decode().catch(() => {});
    if (this.wanted !== key) return;
    if (place !== last?.place) image.className = "coming";
    last = { key, place, image };
    this.render();
  };
}
