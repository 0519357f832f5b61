/*
 * Draws the lantern's track as a column of rows, with the lantern laid over them. Places are
 * handed to the stylesheet as custom properties, so the template itself calculates no positions.
 * What burns in the lantern decides both its drawing and whether it looks lit.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import type { Track, TrackRow } from "#models/places/lanternTrack";
import { drawing, picture } from "#ui/art";
import { cornerMark } from "#ui/mark";
import luck from "~icons/leaf/shamrock";
import dark from "~icons/things/lantern";
import red from "~icons/things/lantern-red";
import white from "~icons/things/lantern-white";
import "./LanternTrackView.css";

interface LanternTrack extends Track {
  /** In pixels of a page that is 320 wide. */
  start: number;
  /**
   * Undefined while nothing burns: the dark lantern is then drawn, and the "lit" class is left
   * out.
   */
  flame: "white" | "red" | undefined;
  findItem: (type: string) => OwnedItem;
}

/**
 * The keys must match the values of the flame, which picks its drawing from here directly.
 */
const LANTERNS = { white, red };

/** The lantern's drawing, by what burns in it. */
export const lanternOf = (flame: LanternTrack["flame"]): string => (flame ? LANTERNS[flame] : dark);

export const lanternTrack = ({
  rows,
  lantern,
  start,
  flame,
  findItem,
}: LanternTrack): TemplateResult => html`
  <div class="rows" style="--rows: ${rows.length}; --start: ${start}">
    ${rows.map(each => trackRow(each, findItem))}
    <div class="lantern ${flame ? "lit" : ""}"
      style="--row: ${lantern.row}; --left: ${lantern.left}%; --top: ${lantern.top}">${drawing(lanternOf(flame))}</div>
  </div>`;

/**
 * Rows with an odd index run to the left. A row without rewards shows the luck drawing instead of
 * item pictures; when claimed it gets the class, but not the corner mark, which is kept for
 * rewards.
 */
const trackRow = (
  { index, percent, rewards, isClaimed }: TrackRow,
  findItem: (type: string) => OwnedItem,
): TemplateResult => html`
  <div class="row row_${index} ${index % 2 ? "toLeft" : ""}">
    <i class="rope"></i>
    <i class="rope light" style="--fill: ${percent}%"></i>
    <span class="mark ${rewards.length > 0 ? "reward" : "luck"} ${isClaimed ? "claimed" : ""}">
      ${
        rewards.length > 0
          ? rewards.map(type => {
              const { thumbnail, name } = findItem(type);
              return picture(thumbnail, name);
            })
          : drawing(luck)
      }
      ${isClaimed && rewards.length > 0 ? cornerMark("done") : nothing}
    </span>
  </div>`;
