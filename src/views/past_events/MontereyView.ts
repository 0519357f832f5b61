import { globals } from "#globals";
import { ranksAbove } from "#models/ranksAbove";
import type { UserModel } from "#models/UserModel";
import { monterey } from "#templates/views/past_events/MontereyView";
import { View } from "#ui/View";

interface Options {
  user: UserModel;
  /** Types of locations, each with the type of the title that it requires. */
  model: { monterey_locations: { environment_type: string; title_requirement: string }[] };
}

/** The places where Marshmallow Monterey is collected, with the titles that they require. */
export class MontereyView extends View {
  constructor(private readonly options: Options) {
    super("montereyView");
  }

  protected override content() {
    const { user, model } = this.options;
    const { objectFactory } = globals;
    const gender = user.get("gender");
    return monterey(
      model.monterey_locations.flatMap(({ environment_type, title_requirement }) => {
        const place = objectFactory.getEnvironment(environment_type);
        const title = objectFactory.getTitle(title_requirement);
        return place
          ? {
              ...place.attributes,
              title: title?.getTitle(gender),
              titleIcon: title?.getTitleIcon(gender),
              isRestricted: ranksAbove(user, title_requirement) < 0,
            }
          : [];
      }),
    );
  }
}
