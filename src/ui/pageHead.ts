import { html, type TemplateResult } from "lit-html";
import { diorama, type Standing } from "#ui/diorama";
import "./pageHead.css";

/** Where the things of a head stand: on a meadow, on a workbench or on a table with maps. */
type Ground = "clearing" | "workbench" | "mapTable";

/** The drawn head of a page that has little else to show. */
export const pageHead = (ground: Ground, things: readonly Standing[]): TemplateResult =>
  html`<div class="pageHead panel ${ground}">${diorama(things)}</div>`;
