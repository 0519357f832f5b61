/*
 * Builds the instructor's hunting tips as lit-html templates, either as a card in front of the
 * place's scene or above a button. Both forms wrap huntingTips, so a change there shows in both.
 */
import { html, type TemplateResult } from "lit-html";
import type { EnvironmentRecord } from "#models/EnvironmentModel";
import { rezuv } from "#templates/views/MessageCharacterBoxView";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { placeScene } from "#ui/placeScene";
import { sceneFrame } from "#ui/scene";
import { markup } from "#utils/markup";
import { stripLinkTags } from "#utils/StringUtil";
import "./VezazaTipsHelpView.css";

/**
 * Undefined is allowed because the view passes environment?.attributes, which has no value when
 * the environment isn't found.
 */
type Place = Partial<EnvironmentRecord> | undefined;

/**
 * Link tags are stripped from the tips before markup sees them; the other order would hand
 * stripLinkTags something already converted.
 */
export const huntingTips = (place: Place): TemplateResult => html`
  <div class="rezuv">${drawing(rezuv)}</div>
  <h2>Rezuv's Helpful<br>Hunting Tips</h2>
  <p class="placeName">${markup(place?.name)}</p>
  <div class="tips">${markup(stripLinkTags(place?.hunting_tips))}</div>`;

/** The place, and in front of it the instructor with his tips. */
export const placeTips = (place: Place): TemplateResult => html`
  ${sceneFrame(placeScene(place?.type ?? ""))}
  <section class="card">${huntingTips(place)}</section>`;

/**
 * The default label stands in only for an omitted or undefined buttonText; an empty string is
 * kept.
 */
export const huntingTipsBox = (place: Place, buttonText = "Got it."): TemplateResult => html`
  ${huntingTips(place)}
  ${aquaButton({ text: buttonText, class_name: "gold medium fluid rezuvDoneButton" })}`;
