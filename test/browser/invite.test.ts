import { joinCup } from "./joinCup";
import { test } from "./phone";

test("a friend is found by a few letters and invited to the tournament, once", async ({
  phone,
}) => {
  // The header gives way to the list, and without motion nothing moves under the finger.
  await phone.page.emulateMedia({ reducedMotion: "reduce" });
  await joinCup(phone);
  for (const title of ["TournamentInvite", "Oops!"]) {
    await phone.tap("Invite Friends");
    await phone.type(".searchTermInput", "tom wol");
    await phone.see("found 1 matching item");
    await phone.tap("Tomasz <Iron> Wolny");
    await phone.tap(".inviteButton");
    await phone.see(title);
    await phone.tap("OK");
    await phone.tap("Cancel");
  }
  await phone.see("Tap to edit trap");
});
