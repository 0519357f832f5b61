/*
 * Shows a place where hunting fills a book with words, and sends the player's decisions about that
 * book to the server. The stats are split between a child view that draws the book and a template
 * that draws the buttons, and taps on those buttons come back through the selector map. A book
 * starts in a popup whose answer is posted, and it ends either by claiming it or by cancelling it
 * after a question. Both endings share one method, which shows a summary if the reply holds a
 * claimed book.
 */
import { Dispatcher } from "#core/Dispatcher";
import { globals } from "#globals";
import { getLastActivity, getOutcome, getOutcomeType } from "#models/HuntOutcome";
import {
  look,
  readClaimedBook,
  readLibrary,
  readTableOfContents,
  type TableOfContentsLocationStats,
} from "#models/locationStats/table_of_contents";
import { bookButtons, earlyQuestion } from "#templates/views/environment_stat/TableOfContentsView";
import { ask } from "#ui/ask";
import { showPopup } from "#ui/showPopup";
import { optional, record } from "#utils/read";
import { FolkloreForestView } from "#views/environment_stat/FolkloreForestView";
import { MessageTableOfContentsClaimSummaryView } from "#views/environment_stat/MessageTableOfContentsClaimSummaryView";
import { MessageTableOfContentsStatsView } from "#views/environment_stat/MessageTableOfContentsStatsView";
import { MessageTableOfContentsWriteBookConfirmView } from "#views/environment_stat/MessageTableOfContentsWriteBookConfirmView";
import { TableOfContentsBookView } from "#views/environment_stat/TableOfContentsBookView";

const QUEST = "table_of_contents";

/**
 * The library is optional in the reply, so the handler that uses this reader has to test for it
 * before it opens a popup.
 */
const readShelves = record({ result: { table_of_contents_library: optional(readLibrary) } });
const readPublished = record({
  result: { table_of_contents_claimed_book: optional(readClaimedBook) },
});

/** A library where the player writes books: each catch adds words. */
export class TableOfContentsView extends FolkloreForestView<TableOfContentsLocationStats> {
  /**
   * The reader settles the shape of this.stats, on which area() and the handlers below rely.
   */
  protected override readStats = readTableOfContents;
  protected override taps = {
    ".writeButton": () => this.write(),
    ".cancelWritingButton": () => this.askToPublish(),
    ".writingBookClaimButton": () => this.publish("claim_book_rewards", "Claiming book..."),
    ".tocLibraryButton": () =>
      this.postActionQuest("get_library", QUEST, {
        read: readShelves,
        message: "Retrieving data...",
        success: ({ result }) => {
          // A reply without a library is accepted quietly: no popup opens and nothing is reported.
          const library = result.table_of_contents_library;
          if (library) showPopup(new MessageTableOfContentsStatsView(library));
        },
      }),
    ".baitSettingButton": () =>
      this.askForBaitSetting(
        QUEST,
        "After publishing a book, I want to automatically:",
        ({ bait_disarm_preference }) => bait_disarm_preference,
      ),
  };
  /**
   * Created once and kept as a field, so area() updates and returns the element of the same child
   * instead of building a new book for each drawing.
   */
  private readonly book = this.addChild(new TableOfContentsBookView());

  /**
   * Updates the child first and then returns its element followed by the buttons. Both get the
   * same show_book value, so the book and its buttons agree on whether it is open.
   */
  protected override area() {
    const { stats } = this;
    const { show_book: isOpen, current_book: book } = stats;
    const activity = getLastActivity(this.model.getTrap());
    // The rows and pips are cut down to plain lists of percentages and active flags, in the order
    // of the stats. The flag isLast needs both conditions: an encyclopedia that is no longer being
    // written gives false. The timestamp and the boss result both come from the trap's last
    // activity, so they describe the same hunt.
    this.book.show({
      isOpen,
      type: look(this.stats).book,
      name: book.name,
      volume: book.volume,
      words: book.word_count,
      hunts: book.hunts_remaining,
      wordsUntilNext: stats.next_book.words_until,
      range: stats.current_word_range,
      isBurning: stats.is_fuel_enabled,
      rows: stats.progress.rows.map(({ percent }) => percent),
      pips: stats.all_books.map(({ is_active }) => is_active),
      tools: this.getBuilt(),
      isLast: stats.is_writing && book.type === "encyclopedia",
      hunt: activity.timestamp,
      boss: this.getBoss(),
    });
    return [
      this.book.element,
      bookButtons({
        isOpen,
        canClaim: stats.can_claim,
        canStart: stats.can_start,
        pages: stats.num_start_pages,
        cost: stats.start_cost,
        baitSetting: stats.bait_disarm_preference,
      }),
    ];
  }

  /** The result of the last hunt, if it was for the Mythweaver. */
  private getBoss(): "bossCatch" | "bossFail" | "" {
    // Each test can end in the empty string: no outcome, an unattracted mouse, a mouse that the
    // factory doesn't find, or one of another type. For a mythweaver, "caught" gives "bossCatch"
    // and any other remaining outcome type gives "bossFail".
    const activity = getLastActivity(this.model.getTrap());
    const outcome = getOutcome(activity);
    const type = outcome && getOutcomeType(outcome);
    const mouse = globals.objectFactory.getMouse(activity.mouse_id);
    if (!type || type === "unattracted" || mouse?.get("type") !== "mythweaver") return "";
    return type === "caught" ? "bossCatch" : "bossFail";
  }

  /**
   * Opens the popup and leaves the request to the callback, so nothing is posted here until the
   * popup hands over the cheese, the fuel choice and the bait setting. The view scrolls to its own
   * element only after the post has succeeded.
   */
  private write(): void {
    showPopup(
      new MessageTableOfContentsWriteBookConfirmView(this.model, (cheese, isBurning, setting) =>
        this.postActionQuest("start_writing", QUEST, {
          data: {
            selected_cheese_type: cheese,
            is_fuel_selected: isBurning,
            // The field is spelt as the server reads it.
            selected_bait_settng: setting,
          },
          message: "Opening book...",
          proof: this.proofBy(({ is_writing }) => is_writing),
          success: () => Dispatcher.trigger("ui.scrollTo", { target: this.element }),
        }),
      ),
    );
  }

  /**
   * The page type changes the wording and not the request: a blank page is "abandoned" and any
   * other is "published early", yet both confirm into the same cancel_book action. The post sits
   * in the callback, so the question alone changes nothing.
   */
  private askToPublish(): void {
    const { type, hunts_remaining } = this.stats.current_book;
    const isBlank = type === "blank_page";
    ask(
      isBlank ? "Abandon?" : "Publish early?",
      earlyQuestion(isBlank, hunts_remaining),
      {
        yes: isBlank ? "Abandon" : "Publish and Claim",
        yesClassName: "red medium fluid",
        no: "Never Mind",
      },
      () => this.publish("cancel_book", "Publishing book..."),
    );
  }

  /**
   * Serves both the regular claim and the early end, which differ in the action and the waiting
   * message. Both replies are read with the same reader, so a new action passed in here must
   * answer in that shape.
   */
  private publish(action: string, message: string): void {
    this.postActionQuest(action, QUEST, {
      read: readPublished,
      message,
      proof: this.proofBy(({ show_book }) => show_book),
      success: ({ result }) => {
        const book = result.table_of_contents_claimed_book;
        // The claimed book may be absent from the reply, in which case the post still counts as a
        // success and no summary opens.
        if (book) showPopup(new MessageTableOfContentsClaimSummaryView(book));
      },
    });
  }
}
