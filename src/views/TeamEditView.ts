/*
 * Lets the player found a team or edit one, with its texts, its sign-up switch and its emblem. The
 * constructor turns the server's lists into choices, each a list with a position in it. Taps move
 * a position or change the texts and then render, so the preview follows at once. Nothing reaches
 * the server until save sends the texts and the emblem together through actOnTeam.
 */
import { actOnTeam } from "#actions/team";
import { ifStillHere } from "#core/screen/currentScreen";
import { redirectTo } from "#core/screen/goTo";
import type { TeamReply } from "#models/TeamRecord";
import { type Choice, teamEditor } from "#templates/views/TeamEditView";
import { ask } from "#ui/ask";
import { readForm } from "#ui/form";
import { View } from "#ui/View";

interface Options {
  data: TeamReply;
  /** The player founds a new team. */
  create: boolean;
}

/** The background of a new emblem, if there are so many. */
const FIRST_BACKGROUND = 37;

/** The colour that each pair of arrows changes. */
const COLOURS = {
  sigil: "sigilColour",
  pattern: "patternColour",
  background: "background",
} as const;

/** The form in which an owner describes the team and puts its emblem together. */
export class TeamEditView extends View {
  protected override taps = {
    ".clickableTab": this.onTabClicked,
    ".openSwitch": () => this.change({ isOpen: !this.texts.isOpen }),
    ".strip .pictureTile": this.onThumbnailClicked,
    ".previousColour": () => this.step(-1),
    ".nextColour": () => this.step(1),
    ".saveButton": this.save,
    ".disbandButton": this.disband,
  };
  /**
   * Each input is copied at once, since switching tabs removes the fields and a later render draws
   * them from texts.
   */
  protected override inputs = { ".field": () => this.keepTexts() };

  /**
   * Besides the shown tab, this names the entry of choices that thumbnails change and the key into
   * COLOURS for the arrows.
   */
  private tab = "name";
  private texts = { name: "", motto: "", description: "", isOpen: false };
  private readonly choices: Record<
    "sigil" | "sigilColour" | "pattern" | "patternColour" | "background",
    Choice
  >;

  constructor(private readonly options: Options) {
    super("teamEditView screen singleColumn");
    const { emblem_types: types } = options.data;
    // When founding, any team in the reply is ignored, so texts start empty and the emblem starts
    // from the first choices.
    const team = options.create ? undefined : options.data.team;
    const { color_number: colours, background_types: backgrounds } = types;
    const emblem = team?.emblem;
    // Sign and pattern draw on the same list of colours, but each keeps its own position.
    this.choices = {
      sigil: choose(types.sigil_types, emblem?.sigil.type),
      sigilColour: choose(colours, emblem?.sigil.colour),
      pattern: choose(types.middleground_types, emblem?.middle.type),
      patternColour: choose(colours, emblem?.middle.colour),
      background: choose(
        backgrounds,
        emblem?.background.colour,
        backgrounds.length > FIRST_BACKGROUND ? FIRST_BACKGROUND : 0,
      ),
    };
    if (team) {
      const { name, motto, description, opened } = team;
      this.texts = { name, motto, description, isOpen: opened };
    }
  }

  protected override content() {
    const { tab, texts, choices, options } = this;
    // These two tab names are also keys of choices, which is why the tab can pick its strip
    // directly.
    const isStrip = tab === "sigil" || tab === "pattern";
    return teamEditor({
      tab,
      texts,
      emblem: this.getEmblem(),
      strip: isStrip ? choices[tab] : undefined,
      canDisband: !options.create,
    });
  }

  /**
   * Serves both the preview and save, so the emblem that is sent is the one on show.
   */
  private getEmblem() {
    const { sigil, sigilColour, pattern, patternColour, background } = this.choices;
    return {
      sigil: { type: chosen(sigil), colour: chosen(sigilColour) },
      middle: { type: chosen(pattern), colour: chosen(patternColour) },
      background: { type: "background", colour: chosen(background) },
    };
  }

  private change(texts: Partial<TeamEditView["texts"]>): void {
    Object.assign(this.texts, texts);
    this.render();
  }

  /**
   * No render is needed here, as the fields already show what was typed.
   */
  private keepTexts(): void {
    Object.assign(this.texts, readForm(this.element));
  }

  private onTabClicked({ dataset }: HTMLElement): void {
    if (!dataset.tabname || dataset.tabname === this.tab) return;
    this.tab = dataset.tabname;
    this.render();
    // This must follow the render, which puts the new strip into the page. Tabs without a strip
    // have no active thumbnail, and then nothing scrolls.
    this.element
      .querySelector(".strip .active")
      ?.scrollIntoView({ inline: "center", block: "nearest" });
  }

  private onThumbnailClicked({ dataset }: HTMLElement): void {
    // The cast holds because thumbnails are drawn on the sigil and pattern tabs alone.
    this.choices[this.tab as "sigil" | "pattern"].position = Number(dataset.position);
    this.render();
  }

  /** Chooses the next colour, or the one before. After the last comes the first. */
  private step(by: number): void {
    // The arrows are absent from the name tab, so the tab is a key of COLOURS here.
    const choice = this.choices[COLOURS[this.tab as keyof typeof COLOURS]];
    const { length } = choice.types;
    // The length is added because a remainder of a negative number stays negative in JavaScript.
    // With 5 colours, going back from 0 gives (0 - 1 + 5) % 5 = 4, and going on from 4 gives 10 %
    // 5 = 0... that is, 4 + 1 + 5 = 10.
    choice.position = (choice.position + by + length) % length;
    this.render();
  }

  private save(): void {
    const { create, data } = this.options;
    const { name, motto, description, isOpen } = this.texts;
    // An unchanged name is left out of the request; the other texts and the emblem are sent each
    // time.
    const isNamed = !data.team || name !== data.team.name;
    actOnTeam(
      create ? "create" : "edit",
      {
        ...(isNamed && { team_name: name }),
        team_motto: motto,
        team_desc: description,
        openSignUpBox: isOpen,
        layers: this.getEmblem(),
      },
      {
        message: create ? "Creating Team..." : "Saving Team...",
        success: ifStillHere(() => redirectTo("team")),
      },
    );
  }

  /**
   * The request is made in the callback that ask receives, not before the question is put.
   */
  private disband(): void {
    const answers = { yes: "Disband", yesClassName: "confirmButton red medium fluid" };
    ask(
      "Disband Team",
      "Are you sure you want to disband your team? There will be no way of getting it back.",
      answers,
      () =>
        actOnTeam(
          "disband",
          {},
          { message: "Disbanding...", success: ifStillHere(() => redirectTo("teamandtournament")) },
        ),
    );
  }
}

/**
 * A position outside the list gives an empty string.
 */
const chosen = ({ types, position }: Choice): string => types[position] ?? "";

/** The team's present choice, or the first one. */
function choose(types: readonly string[], own: string | undefined, first = 0): Choice {
  const position = types.indexOf(own ?? "");
  // The value is -1 when the list lacks the team's choice, and then first applies. For a new
  // emblem, 38 backgrounds start at position 37, the last one, while 37 backgrounds start at 0.
  return { types, position: position < 0 ? first : position };
}
