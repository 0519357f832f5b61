import { test } from "../phone";
import { begin, FIRST_STATIONS, playUntil } from "./play";

test("opened anew at each station, the game goes on", async ({ phone }) => {
  await begin(phone);
  for (const station of FIRST_STATIONS) {
    await playUntil(phone, station);
    await phone.page.reload();
  }
  await playUntil(phone, ".trapGoal");
});
