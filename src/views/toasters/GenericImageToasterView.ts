/*
 * Shows a message from a `ToasterConfig` and leads on when it is tapped. `content` takes image and
 * text from the config unless `itemLine` finds an item to count, and `onTap` runs the callback or
 * goes to the address, then closes the message.
 */
import type { ToasterConfig } from "#core/Dispatcher";
import { goTo } from "#core/screen/goTo";
import { globals } from "#globals";
import { picture } from "#ui/art";
import { toaster } from "#ui/toaster";
import { View } from "#ui/View";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";

const CHEERS = ["Yippee!", "Wheee!", "Awwww yes!!", "Yes!", "Got it!", "There it is!"];

/** Announces something, or the number of an item that the player has now, and leads there. */
export class GenericImageToasterView extends View {
  protected override taps = { ".clickableArea": this.onTap };

  constructor(private readonly config: ToasterConfig) {
    super("genericImageToaster toasterView");
  }

  protected override content() {
    const { callback, href, action } = this.config;
    const isLink = Boolean(callback ?? href);
    // The later spread wins, so an item line replaces the config's image and text. Spreading
    // undefined adds nothing and leaves them as they are.
    return toaster({ ...this.config, ...this.itemLine(), action, isLink });
  }

  private itemLine(): { image: Content; text: Content } | undefined {
    const { item_type, quantity, image } = this.config;
    // Only an undefined quantity skips the lookup; 0 still counts as a number to announce.
    const item = quantity === undefined ? undefined : globals.objectFactory.getItem(item_type);
    if (!item) return undefined;
    // `Math.random()` stays below 1, so with six cheers the index runs from 0 to 5.
    const cheer = CHEERS[Math.floor(Math.random() * CHEERS.length)];
    const name = pluralize(item.get("name"), quantity);
    return {
      image: image ?? picture(item.get("thumbnail"), name),
      text: markup(`${cheer} You have ${numberFormat(quantity)} ${name} now!`),
    };
  }

  private onTap(_: HTMLElement, event: Event): void {
    const { callback, href } = this.config;
    event.stopPropagation();
    // The callback goes first: when both are given, `href` is not followed.
    if (callback) callback();
    else if (href) goTo(href);
    this.close();
  }
}
