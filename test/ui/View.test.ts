/*
 * Tests what the base class gives a view: taps, drawing, timers, listeners and closing. `taps`
 * maps selectors to handlers, and a click looks for them from the touched element outwards. `Row`
 * notes in its `log` whatever reaches it, so one list shows both what ran and in which order. The
 * smaller classes inside the tests each bring one special case. `close` is the end of a view:
 * after it, neither `render` nor a started timer has any effect.
 */
import { html } from "lit-html";
import { expect, test, vi } from "vitest";
import { aquaButton } from "#ui/aqua_button";
import { View } from "#ui/View";
import { Events } from "#utils/Events";

const source = new Events<{ news: [] }>();

/**
 * `.name` and `.stop` lie within `.row`, so a tap on either of them would also reach the row.
 */
class Row extends View {
  readonly log: string[] = [];
  protected override taps = {
    ".name": () => this.log.push("name"),
    ".row": (element: HTMLElement) => this.log.push(element.dataset.id ?? ""),
    ".stop": (_: HTMLElement, event: Event) => event.stopPropagation(),
  };
  protected override content() {
    return html`<div class="row" data-id="7"><b class="name">A</b><i class="stop">B</i></div>`;
  }
  /**
   * One of each thing that must end with the view: a single timer, a repeating one and a listener.
   */
  start(): void {
    this.later(10, () => this.log.push("later"));
    this.every(10, () => this.log.push("every"));
    this.listenTo(source, "news", () => this.log.push("news"));
  }
}

test("a tap means the button as it was, also when the first handler redraws it", () => {
  class Pages extends View {
    page = 1;
    protected override taps = {
      ".next": () => {
        this.page += 1;
        // Draws while the click is still being handled. The button now has the class `done`, and
        // if handlers were sought only after this, the same click would close the view.
        this.render();
      },
      ".done": () => this.close(),
    };
    protected override content() {
      return html`<button class=${this.page === 1 ? "next" : "done"}></button>`;
    }
  }
  const pages = new Pages().render();
  // The element can be kept, since lit-html changes the class and leaves the button in place.
  const button = pages.element.querySelector("button");
  button?.click();
  expect(pages).toMatchObject({ page: 2, isClosed: false });
  button?.click();
  expect(pages.isClosed).toBe(true);
});

test("a tap goes from the innermost element outwards until it is stopped", () => {
  const row = new Row().render();
  row.element.querySelector<HTMLElement>(".name")?.click();
  // The inner handler comes first, then the row with its `data-id`.
  expect(row.log).toEqual(["name", "7"]);
  row.element.querySelector<HTMLElement>(".stop")?.click();
  expect(row.log).toEqual(["name", "7"]);
});

test("a dead button does nothing, the row around it still does; one that explains why it is grey runs", () => {
  class Shop extends View {
    readonly log: string[] = [];
    protected override taps = {
      ".buy": () => this.log.push("buy"),
      ".row": () => this.log.push("row"),
    };
    protected override content() {
      const looks = ["gold", "disabled", "disabled explains"];
      return looks.map(
        look => html`<p class="row">${aquaButton({ text: "Buy", class_name: `buy ${look}` })}</p>`,
      );
    }
  }
  const shop = new Shop().render();
  const taps = [...shop.element.querySelectorAll<HTMLElement>(".buttonText")].map(text => {
    // The log is emptied for each button, so each entry of `taps` holds one click. The click
    // starts at the text inside the button, as a finger would.
    shop.log.length = 0;
    text.click();
    return [...shop.log];
  });
  expect(taps).toEqual([["buy", "row"], ["row"], ["buy", "row"]]);
});

// `Page` fills its fields before `Harbour` does. Were `begin` called from the base constructor,
// neither it nor `name` would exist yet. With the first `render` all are there, and the second
// adds no further tag.
test("`begin` runs once, when the fields of all classes are filled", () => {
  class Page extends View {
    readonly tags: string[] = [];
    protected override begin = () => void this.tags.push(this.getTag());
    protected getTag = () => "page";
  }
  class Harbour extends Page {
    private readonly name = "harbour";
    protected override getTag = () => this.name;
  }
  expect(new Harbour().render().render().tags).toEqual(["harbour"]);
});

test("closing ends everything, once; a closed view starts and draws nothing", () => {
  vi.useFakeTimers();
  const row = new Row().render();
  const closed = vi.fn();
  row.on("close", closed);
  row.start();
  row.close();
  row.close();
  row.element.querySelector<HTMLElement>(".name")?.click();
  // Emptied by hand, so that anything drawn by the next `render` would show in the child count.
  row.element.replaceChildren();
  // `render` gives back the view even when it is closed, so `start` can follow and must set
  // nothing going.
  row.render().start();
  source.trigger("news");
  // Ten times the 10 ms of the timers, so one that had survived would be in the log.
  vi.advanceTimersByTime(100);
  expect(row.log).toEqual([]);
  expect(row.element.childElementCount).toBe(0);
  expect(closed).toHaveBeenCalledTimes(1);
});
