/*
 * Lets the box fetch journal entries when its page is entered, and checks that it lists those
 * newer than a given moment.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { MessagePassiveHuntsView } from "#views/MessagePassiveHuntsView";
import { giveCatalogue } from "../catalogue";
import { answer, requests } from "../server";

beforeEach(() => giveCatalogue({}));

// The singular title needs exactly one entry; none at all takes the plural.
test.each([
  [[101], "This mouse visited your trap"],
  [[102, 101], "These mice visited your trap"],
  [[], "These mice visited your trap"],
])("entries after the given moment: %o", async (later, title) => {
  // The entry at exactly 100 equals the given moment and must be left out, like the older one at
  // 99.
  const entries = [...later, 100, 99].map(timestamp => ({
    timestamp,
    classes: "passive",
    header: `Nr. ${timestamp}`,
  }));
  answer("get/journalentries/me/passive", { entries });
  const view = new MessagePassiveHuntsView({ last_passiveturn_timestamp: 100 }).render();
  view.enterPage();
  // The entries arrive after enterPage returns, so the title is awaited before the headers are
  // read.
  await vi.waitFor(() => expect(view.element.textContent).toContain(title));
  const headers = [...view.element.querySelectorAll("h3")].map(each => each.textContent?.trim());
  expect(headers).toEqual(later.map(timestamp => `Nr. ${timestamp}`));
  expect(requests[0]?.fields).toMatchObject({ limit: "50" });
});
