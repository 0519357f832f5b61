/*
 * Pages through the player's journal, hands out the theme list and changes the active theme. The
 * theme table becomes client records once, when the module loads, and both the list and the change
 * handler read those same records, so a theme shown as locked is also refused. The one thing
 * written here is `player.journal_theme`, which the first page handler and the theme list send
 * back.
 */
import type { JournalTheme, JournalThemeData } from "#models/JournalRecords";
import { feature } from "../feature";
import { refuse } from "../protocol";

type ThemeLine = [name: string, category: string, tags: string[], unlock_hint?: string];

/** A theme with an unlock hint is still to be earned. */
const THEMES: Record<string, ThemeLine> = {
  theme_classic: ["Classic Scroll", "travel", []],
  theme_windmill: ["Flour & Feathers", "travel", ["places"]],
  theme_harbour: ["Salt & Rope", "travel", ["places"]],
  theme_iceberg: ["Blue Ice", "travel", ["places"], "Reach the heart of the <b>Iceberg</b>."],
  theme_winter: ["First Snow", "seasons", ["winter"]],
  theme_lantern: ["Paper Lanterns", "seasons", ["spring"]],
  theme_pumpkin: ["Pumpkin Light", "seasons", ["autumn"], "Brew a potion when the days get short."],
  theme_crown: ["By Royal Order", "honours", ["places", "winter"], "Win a tournament."],
};

/**
 * The default for a missing hint makes `can_equip` true, so a hint alone locks a theme. Table
 * order becomes `display_order`: `theme_iceberg` is fourth, so it gets 3, a thumb named
 * `journal_iceberg_thumb.png` and, having a hint, `can_equip` false.
 */
const themes = Object.entries(THEMES).map(
  ([type, [name, category, tag_types, unlock_hint = ""]], index): JournalTheme => ({
    type,
    name,
    category,
    tag_types,
    unlock_hint,
    thumb: `/images/ui/journal/themes/journal_${type.replace("theme_", "")}_thumb.png`,
    description: "A fresh roll for old stories.",
    can_equip: unlock_hint === "",
    display_order: index,
  }),
);

/**
 * Each category type here has to match the second field of the theme lines.
 */
const groups: Pick<JournalThemeData, "categories" | "tags"> = {
  categories: [
    { type: "travel", name: "Travel" },
    { type: "seasons", name: "Seasons" },
    { type: "honours", name: "Honours" },
  ],
  tags: ["general", "places", "winter", "spring", "autumn"].map((type, display_order) => ({
    type,
    name: type.replace(/^./, letter => letter.toUpperCase()),
    display_order,
  })),
};

export const journal = feature({
  paths: {
    "get/journalentries/me": ({ player, form }) => {
      const start = form.number("offset");
      // A limit of 0 falls back to 15: offset 20 then yields entries 20 to 34. An offset past the
      // end yields an empty page.
      const entries = player.journal.slice(start, start + (form.number("limit") || 15));
      return { entries, theme: player.journal_theme };
    },
    /** Only the hunts that the trap made by itself. */
    "get/journalentries/me/passive": ({ player, form }) => {
      // Filtering comes before the cut, so the limit counts passive hunts rather than entries
      // looked through.
      const entries = player.journal.filter(entry => entry.classes.includes("passive"));
      return { entries: entries.slice(0, form.number("limit") || 50) };
    },

    "get/journalthemes/me": ({ player }) => ({
      themes: { active_journal_theme: player.journal_theme, theme_list: themes, ...groups },
    }),
    "action/changejournaltheme/:type"({ player, params }) {
      const theme = themes.find(({ type }) => type === params.type) ?? refuse("No such theme.");
      if (!theme.can_equip) refuse("You haven't earned this theme yet.");
      player.journal_theme = theme.type;
    },
  },
});
