/*
 * Plays one long evening in a single page, where each part lives on what the part before has left.
 * Counts of things are read from the page before and after a hunt or a harvest, and the difference
 * shows that it has paid. The seed and the forced catch in the address keep the hunts from
 * depending on luck.
 */
import { expect } from "vitest";
import { findEnvironment } from "../../practice/catalogue";
import { type Phone, test } from "./phone";

/** A plant that needs one more catch. */
const STATS = JSON.stringify({
  plots: [{ type: "ordinary_farm_plant", grown: 290, waiting: [] }],
});

async function hunt(phone: Phone): Promise<void> {
  await phone.tap("Sound!");
  await phone.see(".huntCard");
  await phone.closeBoxes();
}

/**
 * The type goes into the selector without quotes, so it must be a plain name: "parable_papyrus"
 * looks for parable_papyrus_stat_item. The count comes back as text, which is why it is compared
 * with "12" and not with 12.
 */
const owned = (phone: Phone, type: string): Promise<string> =>
  phone.read(`.resources [data-type=${type}_stat_item] .count`);

test("an evening in the forest: fish, a harvest, a book of its paper, and a vine into the castle", async ({
  phone,
}) => {
  await phone.hurry();
  // The stats stand in the query as bare JSON. That works as long as they hold no "&" or "#",
  // which would end the value early.
  await phone.open(
    `?location=prologue_pond&title=fabled&horn=0&hunt=catchsuccess&seed=4&stats=${STATS}#/tasks`,
  );
  await phone.tap("[data-type=grubbeen_cheese].cheeseButton");
  await phone.see(".forestCheese.armed [data-type=grubbeen_cheese]");
  // Read before the hunt, because only the growth is checked and not a fixed number.
  const clams = Number(await owned(phone, "cleverness_clam"));
  await hunt(phone);
  expect(Number(await owned(phone, "cleverness_clam"))).toBeGreaterThan(clams);

  await phone.tap(".forestTravelButton");
  await phone.tap(".travelButton[data-type=foreword_farm]");
  await phone.see(".growth");
  expect(await owned(phone, "parable_papyrus")).toBe("12");
  await hunt(phone);
  await phone.tap(".harvestBin");
  await phone.see("1 x Ordinary Papyrus Plant");
  await phone.closeBoxes();
  // The harvest has brought 8 sheets on top of the 12 that were there before the hunt.
  expect(await owned(phone, "parable_papyrus")).toBe("20");

  await phone.tap(".forestTravelButton");
  await phone.tap(".travelButton[data-type=table_of_contents]");
  await phone.tap(".writeButton");
  await phone.tap(".cheeseOption[data-type=second_draft_derby_cheese]");
  await phone.tap("I'm ready!");
  await phone.see("Blank Page");
  await hunt(phone);
  await phone.see("Rhyming Couplet");
  await phone.tap(".cancelWritingButton");
  await phone.tap("Publish and Claim");
  await phone.see(".bookCover");
  await phone.closeBoxes();
  await phone.see("No Active Book");

  await phone.goTo(`#/map/${findEnvironment("bountiful_beanstalk")?.environment_id}`);
  await phone.tap(".travelButton");
  await phone.see("Travel Successful!");
  await phone.closeBoxes();
  await phone.goTo("#/tasks");
  expect(await owned(phone, "fabled_fertilizer")).toBe("43");
  await phone.tap(".plantVineButton");
  await phone.tap(".vineTile[data-type=short_vine]");
  await phone.tap(".plantButton");
  await phone.tap("I'm ready!");
  await phone.see("Dungeon Floor");
  await phone.tap(".harpButton");
  await phone.tap("Louder");
  await phone.tap(".playHarpButton");
  await phone.see("You loudly played 1 Golden Harp String and increased the noise to 1.");
});
