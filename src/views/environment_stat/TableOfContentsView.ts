import { Dispatcher } from "#core/Dispatcher";
import { globals } from "#globals";
import { getLastActivity, getOutcome, getOutcomeType } from "#models/HuntOutcome";
import type {
  TableOfContentsClaimedBook,
  TableOfContentsLibrary,
  TableOfContentsLocationStats,
} from "#models/locationStats/table_of_contents";
import { isYes } from "#models/Model";
import { bookButtons, earlyQuestion } from "#templates/views/environment_stat/TableOfContentsView";
import { ask } from "#ui/ask";
import { showPopup } from "#ui/showPopup";
import { toList } from "#utils/ObjectUtil";
import { FolkloreForestView } from "#views/environment_stat/FolkloreForestView";
import { MessageTableOfContentsClaimSummaryView } from "#views/environment_stat/MessageTableOfContentsClaimSummaryView";
import { MessageTableOfContentsStatsView } from "#views/environment_stat/MessageTableOfContentsStatsView";
import { MessageTableOfContentsWriteBookConfirmView } from "#views/environment_stat/MessageTableOfContentsWriteBookConfirmView";
import { TableOfContentsBookView } from "#views/environment_stat/TableOfContentsBookView";

const QUEST = "table_of_contents";

interface Reply {
  result?: {
    table_of_contents_claimed_book?: TableOfContentsClaimedBook;
    table_of_contents_library?: TableOfContentsLibrary;
  };
}

/** A library where the player writes books: each catch adds words. */
export class TableOfContentsView extends FolkloreForestView<TableOfContentsLocationStats> {
  protected override taps = {
    ".writeButton": () => this.write(),
    ".cancelWritingButton": () => this.askToPublish(),
    ".writingBookClaimButton": () => this.publish("claim_book_rewards", "Claiming book..."),
    ".tocLibraryButton": () =>
      this.postActionQuest<Reply>("get_library", QUEST, {
        message: "Retrieving data...",
        success: ({ result }) => {
          const library = result?.table_of_contents_library;
          if (library) showPopup(new MessageTableOfContentsStatsView(library));
        },
      }),
    ".baitSettingButton": () =>
      this.askForBaitSetting(
        QUEST,
        "After publishing a book, I want to automatically:",
        this.stats.bait_disarm_preference ?? "standardBait",
      ),
  };
  private readonly book = this.addChild(new TableOfContentsBookView());

  protected override area() {
    const { stats } = this;
    const { show_book, is_writing, current_book = {}, bait_disarm_preference } = stats;
    const isOpen = isYes(show_book);
    const activity = getLastActivity(this.model.getTrap());
    this.book.show({
      isOpen,
      type: isOpen ? (current_book.type ?? "") : "none",
      name: current_book.name ?? "",
      volume: current_book.volume ?? 0,
      words: current_book.word_count ?? 0,
      hunts: current_book.hunts_remaining ?? 0,
      wordsUntilNext: stats.next_book?.words_until ?? 0,
      range: stats.current_word_range,
      isBurning: isYes(stats.is_fuel_enabled),
      rows: toList(stats.progress?.rows).map(({ percent }) => percent),
      pips: toList(stats.all_books).map(({ is_active }) => isYes(is_active)),
      tools: this.getBuilt(),
      isLast: isYes(is_writing) && current_book.type === "encyclopedia",
      hunt: activity.timestamp ?? 0,
      boss: this.getBoss(),
    });
    return [
      this.book.element,
      bookButtons({
        isOpen,
        canClaim: isYes(stats.can_claim),
        canStart: isYes(stats.can_start),
        pages: stats.num_start_pages ?? 0,
        cost: stats.start_cost ?? 0,
        baitSetting: bait_disarm_preference ?? "standardBait",
      }),
    ];
  }

  /** The result of the last hunt, if it was for the Mythweaver. */
  private getBoss(): "bossCatch" | "bossFail" | "" {
    const activity = getLastActivity(this.model.getTrap());
    const outcome = getOutcome(activity);
    const type = outcome && getOutcomeType(outcome);
    const mouse = globals.objectFactory.getMouse(activity.mouse_id ?? 0);
    if (!type || type === "unattracted" || mouse?.get("type") !== "mythweaver") return "";
    return type === "caught" ? "bossCatch" : "bossFail";
  }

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
          success: () => Dispatcher.trigger("ui.scrollTo", { target: this.element }),
        }),
      ),
    );
  }

  private askToPublish(): void {
    const { type, hunts_remaining = 0 } = this.stats.current_book ?? {};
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

  /** Publishes the book. A blank page brings no rewards. */
  private publish(action: string, message: string): void {
    const isWritten = () => isYes(this.stats.is_writing) || isYes(this.stats.can_claim);
    this.postClaim<Reply>(action, QUEST, isWritten, {
      message,
      success: ({ result }) => {
        const book = result?.table_of_contents_claimed_book;
        if (book) showPopup(new MessageTableOfContentsClaimSummaryView(book));
      },
    });
  }
}
