/*
 * Draws the stand of yearly newspapers and supplies the texts for the box that opens one of them.
 * Both take their picture or story from `PAGES` by the paper's year, and both name the paper
 * through `titleOf`, so the front page and the box carry the same title. The status decides the
 * title, the style of the paper and whether the box ends with the line about fading. Nothing is
 * kept between calls: the caller hands in the list in the order in which it is to appear.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { drawing } from "#ui/art";
import { emptyPage } from "#ui/emptyPage";
import type { Content } from "#utils/markup";
import airship from "~icons/cloth/air-balloon";
import fire from "~icons/ember/small-fire";
import maze from "~icons/fur/minotaur";
import quill from "~icons/game-icons/quill-ink";
import crown from "~icons/gold/crown";
import ice from "~icons/ice/iceberg";
import storm from "~icons/ice/lightning-storm";
import wall from "~icons/iron/castle";
import rails from "~icons/iron/steam-locomotive";
import tower from "~icons/night/clock-tower";
import portal from "~icons/petal/magic-portal";
import ship from "~icons/wood/sailboat";
import "./BirthdayNewspaperView.css";

/**
 * One paper on the stand. Its status is also written into the button's class, so a new value needs
 * a style as well as a place in `titleOf`.
 */
export interface Newspaper {
  /**
   * The key into `PAGES`, and also what tells papers apart when one is tapped, so a list should
   * hold each year once.
   */
  year: number;
  /** The paper's state: the mice's story, one that the hunters have repaired, or a true one. */
  status: "needsRepair" | "fixed" | "";
}

/** Year → the picture and the story on the front page. */
const PAGES: Record<number, [picture: string, story: string] | undefined> = {
  2008: [
    ship,
    "The harbour beside the Town of Duvidaz lies in splinters this morning. Not one ship has unloaded since the mice came through, and the shelves of the general stores are bare.",
  ],
  2009: [
    airship,
    "The great airship that had come to invade us is down, and it was mice who brought it down. Every trap and tool in its hold has gone to the bottom of the sea.",
  ],
  2010: [
    crown,
    "Mice have stormed the King's Gauntlet from the first floor to the last. The Eclipse Mouse landed on the castle itself, and the King was last seen running.",
  ],
  2011: [
    fire,
    "The Marching Flame has taken Ravoduz Uduzuv. The Warmonger Mouse holds the trade routes of the desert, and no caravan gets past him.",
  ],
  2012: [
    ice,
    "Without hull fragments nothing could slow the Iceberg: mice had cut the supply. It ran ashore at full speed last night. Where the castle stood, there is ice.",
  ],
  2013: [
    rails,
    "The Zoridoru Vozevad line is closed for good. The Gang Boss Mouse's gangs have halted the last train, and they are charging for the platform.",
  ],
  2014: [
    portal,
    "While we slept, mice re-tuned the Rift. It has been spreading through the Kingdom ever since, and nobody has noticed anything. Least of all this newspaper.",
  ],
  2015: [
    maze,
    "The Retired Minotaur Mouse is retired no longer. He has led his armies out of the Labyrinth, and they are on their way to join the Marching Flame.",
  ],
  2016: [
    wall,
    "The plans for the defence of Veda Rov are gone from their drawer. In their place the guards found crumbs, a paw print and a polite note.",
  ],
  2017: [
    storm,
    "Moussu Picchu has woken Ful'Mina, The Mountain Queen. Her storms reach from coast to coast, and all hunters have gone into hiding.",
  ],
  2018: [
    tower,
    "The Time Thief Mouse is caught! Every page that he had rewritten reads as it should again. The Kingdom thanks its hunters, for everything that has really happened.",
  ],
};

/**
 * Only a paper with the empty status is the hunters' own. One that has been repaired still bears
 * the mice's title, just like one that needs repair.
 */
const titleOf = ({ status }: Newspaper): string =>
  status === "" ? "The Hunter Times" : "The Mouse Times";

/**
 * An empty list gives a page that says so instead of an empty stand. A year without an entry in
 * `PAGES` still gets a paper, with the quill as its picture, but its box has an empty paragraph
 * where the story would be. The button carries the year in `data-year`, and the view reads it from
 * there to find the tapped paper, so the two must agree on that name.
 */
export const newspapers = (papers: readonly Newspaper[]): TemplateResult =>
  papers.length === 0
    ? emptyPage("No newspapers yet")
    : html`
      <ol class="stand">
        ${papers.map(
          paper => html`
            <li>
              <button type="button" class="newspaper year${paper.year} ${paper.status}" data-year=${paper.year}>
                <b class="name">${titleOf(paper)}</b>
                <span class="year">${paper.year}</span>
                <span class="front">${drawing(PAGES[paper.year]?.[0] ?? quill)}</span>
                <span class="columns"></span>
              </button>
            </li>`,
        )}
      </ol>`;

/** The texts of the box that a tap on a paper opens. */
export const stories = (paper: Newspaper): [title: string, message: Content] => [
  titleOf(paper),
  html`
    <div class="birthdayNewsPaperPopupText">
      <p>${PAGES[paper.year]?.[1]}</p>
      ${
        paper.status === "fixed"
          ? html`<p><b>The newspaper is fading, as if it's not quite as true as it once was...</b></p>`
          : nothing
      }
    </div>`,
];
