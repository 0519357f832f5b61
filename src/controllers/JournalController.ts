import { openScreen } from "#controllers/openScreen";
import { Dispatcher } from "#core/Dispatcher";
import { onPlayerLeft } from "#core/player/onPlayerLeft";
import { RESTClient } from "#core/RESTClient";
import { lookUp } from "#core/server/lookUp";
import { runAction } from "#core/server/runAction";
import {
  type JournalRecord,
  type JournalThemeData,
  readJournal,
  readJournalThemes,
} from "#models/JournalRecords";
import type { EquipCallbacks } from "#views/JournalThemeSelectorView";
import type { JournalView } from "#views/JournalView";

const LATEST_ENTRIES = {
  path: "get/journalentries/me",
  read: readJournal,
  data: { offset: 0, limit: 72, return_user: true },
  is_recoverable: true,
};

/** The server's last answers. They are forgotten when the player changes, because a hunt may have changed them too. */
let journal: JournalRecord | undefined;
let themeData: JournalThemeData | undefined;

const forget = () => {
  journal = undefined;
  themeData = undefined;
};
Dispatcher.on("session.updateUser", forget);
onPlayerLeft(forget);

export const JournalController = {
  /** `page` counts from 0. */
  showJournalList(page?: string): void {
    const known = journal?.entries.length ? journal : undefined;
    openScreen<JournalRecord>({
      title: "Journal",
      back: true,
      message: "Reading entries...",
      request: known ? undefined : LATEST_ENTRIES,
      view: async reply => {
        if (!known) journal = reply;
        const { entries, theme } = known ?? reply;
        const { JournalView } = await import("#views/JournalView");
        const view = new JournalView({ entries, theme, page: Number(page ?? 0) });
        return view.on("refreshRequested", () => refresh(view));
      },
      scrollerClassNames: ["parchment"],
    });
  },

  showThemeSelector(): void {
    const known = themeData?.theme_list.length ? themeData : undefined;
    openScreen<{ themes: JournalThemeData }>({
      title: "Set Journal Theme",
      back: true,
      message: "Loading themes...",
      request: known ? undefined : { path: "get/journalthemes/me", read: readJournalThemes },
      view: async reply => {
        if (!known) themeData = reply.themes;
        const themes = known ?? reply.themes;
        const { JournalThemeSelectorView } = await import("#views/JournalThemeSelectorView");
        return new JournalThemeSelectorView({ themes, equip: setActiveTheme });
      },
      showHeader: false,
      scrollerClassNames: ["parchment"],
    });
  },
};

function setActiveTheme(type: string, { success, ended }: EquipCallbacks): void {
  runAction(`action/changejournaltheme/${type}`, {
    success: () => {
      if (journal) journal.theme = type;
      success();
    },
    refusal: "Oops.",
    ended,
    proof: async () => {
      const reply = await lookUp("get/journalthemes/me", readJournalThemes);
      return reply && reply.themes.active_journal_theme === type;
    },
  });
}

/** Fetches the journal again, without a loader: it would take the place of the boxes that follow a hunt. */
function refresh(view: JournalView): void {
  const { path, read, data } = LATEST_ENTRIES;
  RESTClient.post(path, {
    read,
    data,
    // After a failure the old entries stay, because nobody asked for new ones.
    error: () => {},
    success: reply => {
      if (view.isClosed) return;
      journal = reply;
      view.showEntries(journal.entries, journal.theme);
      Dispatcher.trigger("ui.scrollTo", { target: view.element });
      // The address still names the page that was shown before: a link to that page would do nothing. If the
      // player is on the way to another screen, the address is that one's already.
      if (/^#\/?journal(\/|$)/.test(location.hash))
        Dispatcher.trigger("route.navigate", "journal", { replace: true });
    },
  });
}
