/*
 * Checks what focusBox does to a dialog inside the given element. The table wraps markup in a
 * dialog section, calls focusBox on the body and reads the name and description from whatever
 * holds the focus afterwards. The last test follows a box that cannot take the focus at first and
 * gets it at a later animationend.
 */
import { expect, test, vi } from "vitest";
import { focusBox } from "#ui/focusBox";

test.each([
  [
    "<h2>You caught a <a>Pirate</a></h2><p>Reward:</p><ul><li><b>180</b> gold</li><li>Flour (<b>2</b>)</li></ul><button>OK</button>",
    "You caught a Pirate",
    "Reward: 180 gold. Flour (2).",
  ],
  ["<div>Open the map<br>to travel.</div><button>Next</button>", "Open the map to travel.", ""],
  [
    "<h1>Congrats!</h1><p>You are now:</p><div><h2>Knight</h2></div>",
    "Congrats!",
    "You are now: Knight.",
  ],
  ["<h2></h2><p>The factory is open.</p>", "The factory is open.", ""],
  [
    `<h2>Price</h2><span>Gold</span><b aria-label="1,200"><i>1</i><i>2</i></b> <i aria-hidden="true">!</i>`,
    "Price",
    "Gold 1,200",
  ],
])(
  "a box is called by its heading, and tells the rest without its buttons: %s",
  (content, name, told) => {
    document.body.innerHTML = `<section role="dialog">${content}</section>`;
    focusBox(document.body);
    const { activeElement } = document;
    // Reading from the active element proves two things at once: the box has the focus, and it
    // carries the label.
    expect(activeElement?.getAttribute("aria-label")).toBe(name);
    expect(activeElement?.getAttribute("aria-description")).toBe(told);
  },
);

test("a box that an animation still hides gets the focus when it is seen, and only then", () => {
  document.body.innerHTML = '<section role="dialog"><h2>Nuts!</h2></section>';
  const box = document.querySelector("section") as HTMLElement;
  // A browser gives the focus to nothing that is hidden.
  const focus = vi.spyOn(box, "focus").mockImplementation(() => {});
  const endAnimation = () => box.dispatchEvent(new Event("animationend", { bubbles: true }));
  focusBox(document.body);
  endAnimation();
  expect(document.activeElement).toBe(document.body);
  focus.mockRestore();
  endAnimation();
  expect(document.activeElement).toBe(box);
  // Once the box has had the focus, a further animationend must not pull it back from where the
  // player went.
  box.blur();
  endAnimation();
  expect(document.activeElement).toBe(document.body);
});
