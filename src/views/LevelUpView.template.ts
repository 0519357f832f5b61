import { html, nothing, type TemplateResult } from "lit-html";
import { aquaButton } from "#templates/snippets/aqua_button";
import { picture } from "#ui/art";
import "./LevelUpView.css";

interface Badge {
  type: string;
  name: string | undefined;
  icon: string | undefined;
}

/** The badge of the title that he had gives way to that of the new one. */
export const levelUp = (title?: Badge, former?: Badge): TemplateResult => html`
  <div class="levelUp" role="dialog" aria-labelledby="levelUpTitle">
    <div class="crest ${title?.type ?? ""}">
      ${former ? html`<span class="former">${picture(former.icon, former.name)}</span>` : nothing}
      <span class="gained">${picture(title?.icon, title?.name)}</span>
    </div>
    <h1 id="levelUpTitle">Congrats!</h1>
    <p>You've been promoted to:</p>
    <h2 class="newTitle">${title?.name}</h2>
    ${aquaButton({ text: "Great!", class_name: "gold medium button" })}
  </div>`;
