/*
 * Checks what the team form sends when it is saved, for a new team and for one that exists. save()
 * does the whole round: it reads the raw data, renders the form, taps the given buttons in order
 * and returns the fields of the last request.
 */
import { expect, test } from "vitest";
import { readTeam } from "#models/TeamRecord";
import { TeamEditView } from "#views/TeamEditView";
import { settled } from "../screen";
import { answer, requests } from "../server";

/**
 * Counts up from 100, so forty backgrounds run from 100 to 139 and the thirty-eighth is 137.
 */
const numbers = (length: number) => Array.from({ length }, (_, index) => 100 + index);
const types = {
  sigil_types: ["none", "fox", "owl"],
  middleground_types: ["none", "bend"],
  color_number: [3, 5, 8],
  background_types: numbers(40),
};
/**
 * The sigil has the last colour, written as text, and the middle the first, so one step either way
 * has to wrap around. Background 999 isn't in the list.
 */
const team = {
  name: "Crumbs & Co",
  motto: "",
  description: "Old",
  opened: true,
  emblem: {
    background: { colour: 999 },
    middle: { type: "bend", colour: 3 },
    sigil: { type: "owl", colour: "8" },
  },
};

/** Taps one after another, saves, and returns what was sent. */
async function save(options: { team?: object; emblem_types?: object }, taps: string[] = []) {
  answer("action/team", {});
  const data = readTeam({ emblem_types: types, ...options });
  const page = new TeamEditView({ data, create: !data.team }).render().element;
  document.body.append(page);
  for (const selector of [...taps, ".saveButton"])
    page.querySelector<HTMLElement>(selector)?.click();
  await settled();
  return requests.at(-1)?.fields;
}

test("a new team begins with the first signs and the thirty-eighth background", async () => {
  expect(await save({})).toMatchObject({
    action: "create",
    team_name: "",
    openSignUpBox: "false",
    layers: {
      sigil: { type: "none", colour: "3" },
      middle: { type: "none", colour: "3" },
      background: { type: "background", colour: "137" },
    },
  });
});

test("with fewer backgrounds it begins with the first", async () => {
  // Twelve backgrounds have no thirty-eighth, so the choice falls back to the first, 100.
  const emblem_types = { ...types, background_types: numbers(12) };
  expect(await save({ emblem_types })).toHaveProperty("layers.background.colour", "100");
});

test("a team's own emblem is where its changes begin, and a name that stays isn't sent", async () => {
  const fields = await save({ team }, [
    "[data-tabname=sigil]",
    ".nextColour",
    "[data-position='1']",
    "[data-tabname=pattern]",
    ".previousColour",
  ]);
  // The next colour after 8 is 3 and the one before 3 is 8. Position 1 is the fox, counted from 0,
  // and the unknown background 999 has become 137.
  expect(fields).toMatchObject({
    action: "edit",
    team_desc: "Old",
    openSignUpBox: "true",
    layers: {
      sigil: { type: "fox", colour: "3" },
      middle: { type: "bend", colour: "8" },
      background: { colour: "137" },
    },
  });
  expect(fields).not.toHaveProperty("team_name");
});
