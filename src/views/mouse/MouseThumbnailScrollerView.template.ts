import { html, type TemplateResult } from "lit-html";
import { picture } from "#ui/art";
import { plainText } from "#ui/markup";
import "./MouseThumbnailScrollerView.css";

interface Mouse {
  name?: string;
  thumbnail?: string;
}

export const mouseStrip = (mice: readonly Mouse[]): TemplateResult[] =>
  mice.map(
    ({ name = "", thumbnail }, index) => html`
      <button type="button" data-key=${index} aria-label=${plainText(name)}>${picture(thumbnail, name)}</button>`,
  );
