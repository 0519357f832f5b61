/*
 * Renders toasters from plain configs and checks the sentence they show and what a tap on their
 * button does. Before each test the Dispatcher's listeners are dropped and the catalogue is set to
 * a single item, so no row depends on an earlier one.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { Dispatcher, type ToasterConfig } from "#core/Dispatcher";
import { GenericImageToasterView } from "#views/toasters/GenericImageToasterView";
import { giveCatalogue } from "../../catalogue";
import { textOf } from "../../screen";

beforeEach(() => {
  Dispatcher.off();
  // The name holds an HTML entity, but the patterns below expect a plain apostrophe, so they also
  // check that it is decoded.
  giveCatalogue({ stat: [{ item_id: 1, type: "credit", name: "King&#39;s Credit" }] });
});

const open = (config: ToasterConfig) => new GenericImageToasterView(config).render();

// A quantity of 0 still counts as given and takes the plural. Only without a quantity does the
// text stand alone.
test.each<[ToasterConfig, RegExp]>([
  [
    { item_type: "credit", quantity: 1200, text: "Other" },
    /!+ You have 1,200 King's Credits now!$/,
  ],
  [{ item_type: "credit", quantity: 1 }, /You have 1 King's Credit now!$/],
  [{ item_type: "credit", quantity: 0, action: "Go!" }, /You have 0 King's Credits now! Go!$/],
  [{ item_type: "credit", text: "A crown!" }, /^A crown!$/],
])("%j reads %s", (config, text) => {
  expect(textOf(open(config).element)).toMatch(text);
});

describe("a tap closes the toaster", () => {
  const callback = vi.fn();
  test.each<[ToasterConfig, number, string[]]>([
    [{}, 0, []],
    [{ href: "#/kingscart" }, 0, ["#/kingscart"]],
    [{ callback, href: "#/kingscart" }, 1, []],
  ])("%j", (config, calls, visits) => {
    // The rows share one mock, so its calls are cleared first. With both a callback and an href,
    // the callback alone is expected to run.
    callback.mockClear();
    const visited: string[] = [];
    Dispatcher.on("route.navigate", fragment => visited.push(fragment));
    const toaster = open(config);
    toaster.element.querySelector("button")?.click();
    expect([callback.mock.calls.length, visited, toaster.isClosed]).toEqual([calls, visits, true]);
  });
});
