import { html, type TemplateResult } from "lit-html";
import { diorama, type Standing } from "#ui/diorama";
import "./pageHead.css";

/** The ground on which the things of a page's head stand: a meadow, a workbench or a table with maps. */
type Ground = "clearing" | "workbench" | "mapTable";

/** The drawn head of a page that has little else to show. */
export const pageHead = (ground: Ground, things: readonly Standing[]): TemplateResult =>
  html`<div class="pageHead panel ${ground}">${diorama(things)}</div>`;
