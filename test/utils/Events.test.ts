/*
 * Checks the order and lifetime of listeners in Events, mostly where the list changes while an
 * event is running. The listeners write to a list or counter, which then shows who was called and
 * in what order.
 */
import { expect, test, vi } from "vitest";
import { Events } from "#utils/Events";

type Sounds = { horn: [loudness: number]; bell: [] };

test("a listener that fails is reported and the others still run", () => {
  // Silences the expected report and lets the test see it.
  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  const heard: number[] = [];
  const fault = new Error("deaf");
  new Events<Sounds>()
    .on("horn", () => {
      throw fault;
    })
    .on("horn", loudness => heard.push(loudness))
    .trigger("horn", 5);
  expect(heard).toEqual([5]);
  expect(log).toHaveBeenCalledWith(fault);
  log.mockRestore();
});

test("a listener that is dropped while an event runs isn't called any more, and a new one waits for the next event", () => {
  const source = new Events<Sounds>();
  const view = new Events();
  const heard: string[] = [];
  const early = () => heard.push("early");
  const late = () => heard.push("late");
  // This listener runs first and takes away the two after it, early and the view's, so neither is
  // heard even in the current event. The added late is first heard in the second one.
  source.on("horn", () => {
    heard.push("first");
    view.stopListening();
    source.off("horn", early).on("horn", late);
  });
  source.on("horn", early);
  view.listenTo(source, "horn", () => heard.push("view"));

  source.trigger("horn", 1);
  expect(heard).toEqual(["first"]);
  source.trigger("horn", 1);
  expect(heard).toEqual(["first", "first", "late"]);
});

test("once is once, even when the event is raised again meanwhile", () => {
  const source = new Events<Sounds>();
  let count = 0;
  source.once("bell", () => {
    count++;
    // The listener must be gone before it is called, or this line would call it again without end.
    source.trigger("bell");
  });
  source.trigger("bell").trigger("bell");
  expect(count).toBe(1);
});

test("stopListening ends what this object began and nothing else", () => {
  const [camp, forest] = [new Events<Sounds>(), new Events<Sounds>()];
  const heard: string[] = [];
  const listener = new Events()
    .listenTo(camp, "bell", () => heard.push("camp"))
    .listenTo(forest, "bell", () => heard.push("forest"));
  camp.on("bell", () => heard.push("other"));

  // With a source given, only the listening to that source ends; the forest is still heard. What
  // others added with on remains.
  listener.stopListening(camp);
  camp.trigger("bell");
  forest.trigger("bell");
  expect(heard).toEqual(["other", "forest"]);

  listener.stopListening();
  forest.trigger("bell");
  expect(heard).toEqual(["other", "forest"]);
});
