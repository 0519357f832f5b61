import { html, type TemplateResult } from "lit-html";
import { aquaButton } from "#templates/snippets/aqua_button";
import { drawing } from "#ui/art";
import crownIcon from "~icons/game-icons/laurel-crown?raw";
import "./LevelUpView.css";

export const levelUp = (title = ""): TemplateResult => html`
  <div class="levelUp" role="dialog" aria-labelledby="levelUpTitle">
    <div class="crest">${drawing(crownIcon)}</div>
    <h1 id="levelUpTitle">Congrats!</h1>
    <p>You've been promoted to:</p>
    <h2 class="newTitle">${title}</h2>
    ${aquaButton({ text: "Great!", class_name: "gold medium button" })}
  </div>`;
