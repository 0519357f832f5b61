/*
 * Checks what a player reads about the restrictions on the account. A raw reply goes through
 * `readAccountStatus` and then into the view, so the reader and the view are tested together.
 */
import { expect, test } from "vitest";
import { readAccountStatus } from "#models/AccountRecords";
import { AccountStatusView } from "#views/AccountStatusView";
import { settled, textOf } from "../screen";

/**
 * Leaves out `is_permanent`, which the cases add as "0" or 1.
 */
const BAN = { name: "Trade", description: "No trading.", end_date: "May 1", ban_reason: null };

test.each<[object, string[]]>([
  [{}, ["Your account is in good standing."]],
  [{ active_bans: [] }, ["Your account is in good standing."]],
  [
    // Lists may come by number, and yes and no as numbers or texts.
    { active_bans: { 3: { ...BAN, is_permanent: "0" }, 5: { ...BAN, is_permanent: 1 } } },
    [
      "You have the following account restrictions:",
      "This restriction ends on May 1",
      "This restriction is permanent",
    ],
  ],
])("%j reads %j", async (reply, lines) => {
  const { element } = new AccountStatusView(readAccountStatus(reply)).render();
  await settled();
  for (const line of lines) expect(textOf(element)).toContain(line);
  // No ban in the table has a reason, so its label must be absent too.
  expect(textOf(element)).not.toContain("Reason");
});

test("the reason for a restriction keeps its formatting", async () => {
  const ban_reason = "Selling one cheese <i>twice</i>";
  const reply = readAccountStatus({ active_bans: [{ ...BAN, ban_reason }] });
  const { element } = new AccountStatusView(reply).render();
  await settled();
  // Finding an `i` element shows that the reason was rendered as markup, not printed with its
  // tags.
  expect(textOf(element.querySelector(".ban i"))).toBe("twice");
});
