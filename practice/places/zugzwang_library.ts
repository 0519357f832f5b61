/*
 * Hands out assignments of mouse catches, one at a time, and pays for a finished one. The update
 * works out anew which assignments can start, and the start quest relies on that list for its
 * refusals. What the player has begun lies in the user's `crystal_library_progress` under the
 * assignment's type, and an empty record there means none. Catches move it on step by step until
 * the last one brings the rewards and clears it. Giving up clears it too, but sets a wait before
 * the next start.
 */
import type {
  CrystalLibraryLocationStats,
  CrystalLibraryProgress,
} from "#models/locationStats/zugzwang_library";
import { HOUR } from "#utils/DateUtil";
import { award, type Rewards } from "../award";
import { place } from "../place";
import { owned } from "../player";
import { refuse } from "../protocol";
import type { World } from "../world";

/**
 * Works as a threshold, not a price: starting compares the player's count with `needs` and takes
 * nothing away.
 */
const POINT = "library_point_collectible";
/**
 * Stands in the record for a step not yet reached, until `hunted` puts the step's own text there.
 */
const HIDDEN = "Hidden step";

/** A step of an assignment: a number of catches of one mouse. */
interface Step {
  text: string;
  mouse: string;
  /**
   * Copied into `repetitions` at the start, so a changed number doesn't reach an assignment
   * already begun.
   */
  catches: number;
}

/**
 * The order of `steps` matters: `hunted` pairs them by index with the progress stored at the
 * start, so reordering them upsets assignments under way.
 */
interface Assignment {
  name: string;
  description: string;
  thumb: string;
  needs: Rewards;
  steps: Step[];
  rewards: Rewards;
}

/** The assignments by the names with which the client starts them. */
const ASSIGNMENTS: Record<string, Assignment> = {
  overdue_books_assignment: {
    name: "Overdue, All of Them",
    description: "Somebody borrowed the lower shelves. Ask the staff, firmly.",
    thumb: "/images/mouse/page_turner.svg",
    needs: {},
    steps: [
      { text: "Catch Page Turners until they let go", mouse: "page_turner", catches: 2 },
      { text: "Look up the rest with a Footnote", mouse: "footnote", catches: 1 },
    ],
    rewards: { [POINT]: 10, gold_stat_item: 5000 },
  },
  spilled_ink_assignment: {
    name: "Who Spilled the Ink?",
    description: "Blue paw prints lead from the desk to the larder and back.",
    thumb: "/images/mouse/ink_taster.svg",
    needs: { [POINT]: 10 },
    steps: [
      { text: "Catch the Ink Tasters", mouse: "ink_taster", catches: 3 },
      { text: "Hear what the Archivist whispers", mouse: "whispering_archivist", catches: 1 },
      { text: "Have it spelled by a Walking Dictionary", mouse: "walking_dictionary", catches: 1 },
    ],
    rewards: { [POINT]: 25, fusion_fondue_cheese: 5 },
  },
};

interface LibraryStats extends CrystalLibraryLocationStats {
  /** The time from which on a player who has given up an assignment can start another one. */
  ready_timestamp?: number;
}

/**
 * `quantity` is the number needed or the number owned, as the caller wants. An unknown item gets
 * an empty name and picture.
 */
const describe = ({ findItem }: World, type: string, quantity: number) => {
  const { name = "", thumbnail = "" } = findItem(type) ?? {};
  return { name, quantity, thumb: thumbnail };
};

const entriesOf = (progress: object) => Object.entries(progress as CrystalLibraryProgress);

export const zugzwang_library = place<LibraryStats>({
  first: { list: { quests: [], resources: {} }, ready_timestamp: 0 },

  update(library, { player, world, now }) {
    const countOf = (type: string) => owned(player, world.idOf(type));
    const isBusy = entriesOf(player.user.crystal_library_progress).length > 0;
    // Gives the first reason against a start, or "" when there is none. With 8 points,
    // `spilled_ink_assignment` is refused, as 8 >= 10 fails; empty needs pass at once.
    const whyNot = (needs: Rewards): string => {
      if (isBusy) return "Finish the assignment that you have.";
      if (now < library.ready_timestamp) return "Come back within the hour. Think about it.";
      const isReady = Object.entries(needs).every(([type, count]) => countOf(type) >= count);
      return isReady ? "" : "You lack what it takes.";
    };
    library.list = {
      quests: Object.entries(ASSIGNMENTS).map(([type, { name, description, thumb, needs }]) => ({
        name,
        description,
        thumb,
        can_purchase: whyNot(needs) === "",
        error: whyNot(needs),
        convertible_item_type: type,
        required_items: Object.fromEntries(
          Object.entries(needs).map(([item, count]) => [item, describe(world, item, count)]),
        ),
      })),
      resources: Object.fromEntries(
        [POINT, "fusion_fondue_cheese"].map(type => [type, describe(world, type, countOf(type))]),
      ),
    };
  },

  // Counts a catch only if it is the mouse of the first unfinished step. For
  // `overdue_books_assignment`, the first Page Turner makes 1 of 2 and ends here; the second makes
  // 2 of 2 and reveals the Footnote step; one Footnote then finds no next step, so the rewards
  // come.
  hunted(_, { player, world, mouse, isCaught }) {
    const [entry] = entriesOf(player.user.crystal_library_progress);
    if (!entry || !mouse || !isCaught) return;
    const [type, { progress }] = entry;
    const { steps = [], rewards = {} } = ASSIGNMENTS[type] ?? {};
    // Gives -1 when no step is unfinished; `step` is then undefined and the catch is ignored.
    const index = progress.findIndex(step => step.progress < step.repetitions);
    const step = progress[index];
    if (!step || steps[index]?.mouse !== mouse.type) return;
    step.progress += 1;
    if (step.progress < step.repetitions) return;
    const next = progress[index + 1];
    if (next) next.string = steps[index + 1]?.text ?? "";
    else {
      award({ player, world }, rewards);
      player.user.crystal_library_progress = {};
    }
  },

  quests: {
    zugzwang_library: {
      start(library, { player, world, form }) {
        const type = form.text("quest_type");
        const offer = library.list.quests?.find(quest => quest.convertible_item_type === type);
        const assignment = ASSIGNMENTS[type];
        if (!offer || !assignment) refuse("The library has no such assignment.");
        if (!offer.can_purchase) refuse(offer.error ?? "");
        const progress = assignment.steps.map(({ text, mouse, catches }, index) => ({
          string: index === 0 ? text : HIDDEN,
          thumb: world.findMouse(mouse)?.thumbnail ?? "",
          progress: 0,
          repetitions: catches,
        }));
        // The key has to be the type, since `hunted` finds the steps and rewards by it.
        player.user.crystal_library_progress = { [type]: { name: assignment.name, progress } };
      },
    },
  },
  questsAnywhere: {
    zugzwang_library: {
      // Only giving up sets the wait; a finished assignment leaves `ready_timestamp` as it was.
      abandon(library, { player, now }) {
        const isBusy = entriesOf(player.user.crystal_library_progress).length > 0;
        if (!isBusy) refuse("You have no assignment.");
        player.user.crystal_library_progress = {};
        library.ready_timestamp = now + HOUR;
      },
    },
  },
});
