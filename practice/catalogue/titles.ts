/*
 * Turns a ranked table of titles into full records. A title's place in the table decides its
 * display order and its crafting slots, while its id is written by hand, so inserting a title
 * moves the ranks above it but leaves their ids alone.
 */
import type { TitleRecord } from "#models/TitleModel";
import { nameOf } from "./nameOf";

interface TitleLine {
  /**
   * Has to be unique and to stay with its title. A title inserted in the middle takes an unused
   * number, not that of its position.
   */
  id: number;
  /**
   * Without it the name is made from the type, so "knight" becomes Knight.
   */
  male?: string;
  /**
   * Falls back to the male form, which gives one name for both.
   */
  female?: string;
  allows: string;
}

/** The titles from the lowest to the highest, each with what it allows. A new one goes where it ranks. */
const TITLES = {
  novice: { id: 1, allows: "Learn to set a trap, and learn to wait." },
  recruit: { id: 2, allows: "Travel to the <b>Town of Duvidaz</b>." },
  apprentice: { id: 3, allows: "Travel to the <b>Windmill</b> &amp; the <b>Harbour</b>." },
  initiate: { id: 4, allows: "Climb the <b>Mountain</b> and wear your first charm." },
  journeyman: { id: 5, allows: "Work in the <b>Laboratory</b>. Wash your hands." },
  master: { id: 6, allows: "Bow at the door of the <b>Dojo</b>." },
  grandmaster: { id: 7, allows: "Enter the <b>Catacombs</b> and the <b>Forbidden Grove</b>." },
  legendary: { id: 8, allows: "Board the <b>S.S. Huntington II</b>." },
  hero: { id: 9, allows: "Answer the call when pollution breaks out." },
  knight: { id: 10, allows: "Climb <b>Zugzwang&#39;s Tower</b>, one square at a time." },
  lord_lady: { id: 11, male: "Lord", female: "Lady", allows: "Set foot on the <b>Iceberg</b>." },
  baron_baroness: {
    id: 12,
    male: "Baron",
    female: "Baroness",
    allows: "Dive to the <b>Sunken City</b> and cross the <b>Desert</b>.",
  },
  count_countess: {
    id: 13,
    male: "Count",
    female: "Countess",
    allows: "Step through a rift and, with luck, back again.",
  },
  duke_dutchess: {
    id: 14,
    male: "Duke",
    female: "Duchess",
    allows: "Walk the <b>Labyrinth</b> and find the <b>Ancient City</b>.",
  },
  grand_duke: {
    id: 15,
    male: "Grand Duke",
    female: "Grand Duchess",
    allows: "Ride out to <b>Queso Canyon</b>.",
  },
  archduke_archduchess: {
    id: 16,
    male: "Archduke",
    female: "Archduchess",
    allows: "Fly to the <b>Floating Islands</b>.",
  },
  viceroy: { id: 17, allows: "Open the first page of the <b>Folklore Forest</b>." },
  elder: { id: 18, allows: "Be asked for advice, and give it anyway." },
  sage: { id: 19, allows: "Know which cheese it was by the silence." },
  fabled: { id: 20, allows: "Read about yourself in somebody else&#39;s book." },
} satisfies Record<string, TitleLine>;

export type TitleType = keyof typeof TITLES;

/** The rank of an Initiate, who is the first to get a place at the crafting table. */
const INITIATE = Object.keys(TITLES).indexOf("initiate");

/**
 * Defaults are filled from left to right, so "female" can use "male". Different forms are joined,
 * as in Lord/Lady. Ranks count from 0: the three below Initiate get no slots, Initiate at rank 3
 * gets 3 + 1 = 4, and Fabled at rank 19 gets 3 + 9 = 12. That is already the upper limit, so a
 * title at rank 20 would also get 12 and not 13.
 */
export const titles: TitleRecord[] = Object.entries<TitleLine>(TITLES).map(
  ([type, { id, male = nameOf(type), female = male, allows }], rank) => ({
    title_id: id,
    type,
    name: male === female ? male : `${male}/${female}`,
    name_male: male,
    name_female: female,
    icon: `/images/title/${type}.svg`,
    icon_male: `/images/title/${type}.svg`,
    icon_female: `/images/title/${type}.svg`,
    icon_border: `/images/title/border/${type}.svg`,
    description: allows,
    display_order: rank + 1,
    crafting_slots: rank < INITIATE ? 0 : Math.min(12, 3 + Math.floor(rank / 2)),
  }),
);
