/*
 * Follows a book on the table_of_contents page from choosing cheese and fuel, through the hunts
 * that add words, to giving it up. Popups are taken from boxes and confirmed through their button
 * callbacks, and the server's replies are prepared beforehand. The counting test runs on fake
 * timers, because it looks at the numbers and rows in the middle of their animation.
 */
import { expect, test, vi } from "vitest";
import type { View } from "#ui/View";
import { boxes, boxText, settled, tap, textOf } from "../../screen";
import { answer, loseAnswer, requests } from "../../server";
import { sn_user_id, visit } from "./visit";

const bag = { gouda_cheese: 5, first_draft_derby_cheese: 2, condensed_creativity_stat_item: 3 };

/** The popup that is shown last. */
function openPopup(): HTMLElement {
  // A box holds its view without drawing it. The element is put into the document so that clicks
  // and queries work as on a real page.
  const view = boxes.at(-1)?.view as View;
  document.body.append(view.render().element);
  return view.element;
}

// The range in the stats already takes the fuel into account, so a tap has to convert it: with the
// fuel on, 20-40 is halved to 10-20, with it off, 5-10 is doubled to 10-20.
test.each([
  [true, { min: 20, max: 40 }, ["20-40", "10-20"]],
  [false, { min: 5, max: 10 }, ["5-10", "10-20"]],
])("words per catch with the fuel %s, and after a tap on it", async (isOn, range, shown) => {
  await visit("table_of_contents", {
    items: bag,
    stats: {
      can_start: true,
      is_fuel_enabled: isOn,
      standard_bait_choice: "gouda_cheese",
      bait: "gouda_cheese",
      bait_word_range: { misc_bait: range },
    },
  });
  document.querySelector<HTMLElement>(".writeButton")?.click();
  const popup = openPopup();
  const words = () => textOf(popup.querySelector(".cheeseOption b"));
  const before = words();
  popup.querySelector<HTMLElement>(".writingConfirmFuel")?.click();
  expect([before, words()]).toEqual(shown.map(each => `${each} Words`));

  popup.querySelector<HTMLElement>("[data-preference=disarm]")?.click();
  // There is none of this cheese.
  popup.querySelector<HTMLElement>("[data-type=final_draft_derby_cheese]")?.click();
  answer("action/quest/table_of_contents", {});
  tap("I'm ready!");
  await settled();
  // The cheese the player doesn't have was not taken, so gouda stays. The fuel is sent as text and
  // is the opposite of the starting state because of the one tap.
  expect(requests.at(-1)?.fields).toMatchObject({
    action: "start_writing",
    selected_cheese_type: "gouda_cheese",
    is_fuel_selected: String(!isOn),
    selected_bait_settng: "disarm",
  });
});

/**
 * Builds the stats of a book being written. The trailing numbers are the percentages of its rows,
 * so a call can have as many rows as it needs.
 */
const written = (type: string, word_count: number, hunts_remaining: number, ...rows: number[]) => ({
  show_book: true,
  is_writing: true,
  current_book: { type, name: type, word_count, hunts_remaining, volume: 0 },
  progress: { rows: rows.map(percent => ({ percent })) },
});

test("a hunt's words are counted and written row by row; a new volume counts from its start", async () => {
  vi.useFakeTimers();
  const { page, user } = await visit("table_of_contents", { stats: written("novel", 0, 9, 50, 0) });
  const hunt = async (timestamp: number, stats: object) => {
    // The new time of last activity is set before the stats, so the page can tell that the change
    // of words comes from a hunt.
    user.set(user.parse({ trap: { last_activity: { timestamp } } }));
    user.set({ location_stats: { ...stats } });
    await vi.advanceTimersByTimeAsync(0);
  };
  const words = () => textOf(page.querySelector(".about b"));
  const rows = () =>
    [...page.querySelectorAll<HTMLElement>(".row > i")].map(({ style }) => style.width);

  await hunt(1, written("novel", 101, 9, 100, 30));
  expect(page.querySelector(".animateIncrease")?.textContent).toBe("9");
  // The rows fill one after the other: the first is on its way to 100% while the second still
  // waits at 0%.
  expect(rows()).toEqual(["100%", "0%"]);
  await vi.advanceTimersByTimeAsync(40);
  // After 40 ms the count has just begun to climb from 0 to 101.
  expect(words()).toBe("6");
  await vi.advanceTimersByTimeAsync(300);
  expect(rows()).toEqual(["100%", "30%"]);
  await vi.advanceTimersByTimeAsync(1000);
  expect(words()).toBe("101");

  await hunt(2, written("epic", 7, 8, 20));
  expect(page.querySelector(".animateIncrease")).toBeNull();
  // Another type of book is another volume, so nothing is counted up from 101: the words stand at
  // 7 at once, and the row starts from 0%.
  expect([words(), ...rows()]).toEqual(["7", "0%"]);
  await vi.advanceTimersByTimeAsync(300);
  expect(rows()).toEqual(["20%"]);
  vi.useRealTimers();
});

// The two rows differ in the title and warning, and also cover the singular "1 hunt" and the
// plural.
test.each([
  [
    "blank_page",
    1,
    "Abandon?",
    "This Blank Page will not earn any rewards!You still have 1 hunt left",
  ],
  ["novel", 2, "Publish early?", "publish this book early?You still have 2 hunts left"],
])("a player who gives up a %s is asked first", async (type, hunts, title, words) => {
  await visit("table_of_contents", { stats: written(type, 20, hunts) });
  document.querySelector<HTMLElement>(".cancelWritingButton")?.click();
  expect(boxes.at(-1)?.title).toBe(title);
  expect(boxText()).toContain(words);
});

test("a blank page is given up without a word, also when the answer was lost", async () => {
  await visit("table_of_contents", { stats: written("blank_page", 0, 9) });
  document.querySelector<HTMLElement>(".cancelWritingButton")?.click();
  // The reply to the request is lost, so the page learns from the user's data, fetched afterwards,
  // that the book is gone.
  answer("action/quest/table_of_contents", loseAnswer);
  answer("get/user/me", { sn_user_id, location_stats: { can_start: true } });
  boxes.at(-1)?.extraButtons?.[0]?.buttonCallback?.(() => {});
  await vi.waitFor(() => expect(document.querySelector(".writeButton")).not.toBeNull());
  // The question is the only box: neither a message about the blank page nor one about the lost
  // reply follows.
  expect(boxes.map(({ title }) => title)).toEqual(["Abandon?"]);
});
