/*
 * Draws the settings of the player's account: picture, form, newsletter switch, standing and the
 * button for deletion. Values come from two records, the user model and the account, and the
 * mistakes of the last save are set beside the fields they concern. What can be edited depends on
 * whether the player already has an email address and an account name. Two longer texts are
 * exported for use elsewhere.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import type { Mistakes } from "#actions/saveAccount";
import { globals } from "#globals";
import type { Account, PictureSource } from "#models/AccountRecords";
import type { UserModel } from "#models/UserModel";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture, pictureOf } from "#ui/art";
import { choice, fixedField, form, textField } from "#ui/form";
import { linkRow } from "#ui/linkRow";
import { outsideLink } from "#ui/outsideLink";
import { switchRow } from "#ui/switch";
import { markup } from "#utils/markup";
import check from "~icons/game-icons/check-mark";
import quill from "~icons/game-icons/quill";
import "./PersonalInfoSettingView.css";

/**
 * One record goes to all parts, and each takes out what it needs.
 */
interface PersonalInfo {
  model: UserModel;
  account: Account;
  /**
   * The keys differ from the names of the fields in places: "name" covers both first_name and
   * last_name.
   */
  mistakes: Mistakes;
  /**
   * Has an effect only if the account may choose among several pictures.
   */
  isChoosingPicture: boolean;
  /** The number of saves: with each one the mark appears again. */
  numSaves: number;
}

/**
 * A changed key makes lit-html throw the old mark away and build a new one, so an animation on it
 * would start over. With the same key a second save would leave the element as it was. At 0
 * nothing has been saved yet and there is no mark.
 */
export const personalInfo = (info: PersonalInfo): TemplateResult => html`
  <section class="card">
    ${portrait(info)}
    ${form([names(info), whereabouts(info), login(info)], {
      text: "Save Changes",
      class_name: "saveButton gold medium fluid",
    })}
    ${keyed(info.numSaves, info.numSaves > 0 ? html`<span class="saved" role="status" aria-label="Saved">${drawing(check)}</span>` : nothing)}
  </section>
  ${newsletter(info.account)} ${standing(info.model)}
  <section class="card">
    <h2>Danger Zone</h2>
    <p>Click the button below to submit an account deletion request. There is no going back, meaning
      accounts cannot be recovered!</p>
    ${aquaButton({ text: "Delete Account", class_name: "deleteAccountButton red medium fluid" })}
  </section>`;

/**
 * The picture itself is always a button. The button for the source and the list of sources depend
 * on the account.
 */
function portrait({ model, account, isChoosingPicture }: PersonalInfo): TemplateResult {
  // Checked for the list as well as for the button, so that a list left open disappears once the
  // account loses the choice.
  const canChoose = account.has_multi_picture_selector;
  return html`
    <div class="portraitRow">
      <button type="button" class="portrait" aria-label="Change your picture">
        ${pictureOf(model.attributes)} <i>${drawing(quill)}</i>
      </button>
      ${
        canChoose
          ? aquaButton({
              text: "Choose Profile Picture Source",
              class_name: "chooseProfilePictureButton blue small",
            })
          : nothing
      }
    </div>
    ${canChoose && isChoosingPicture ? sources(model, account) : nothing}`;
}

/**
 * Offers the sources that the player can use: Facebook needs a connected account, Gravatar an
 * email address, and a random mouse needs nothing. At least one button is therefore always there.
 */
function sources(model: UserModel, account: Account): TemplateResult {
  // The type goes into data-source, so that a tap can tell which source is meant. It is compared
  // with the saved preference too, and has to be spelled the same there.
  const source = (type: PictureSource, name: string, thumbnail: string | undefined) => {
    // Drives both the look and aria-pressed. If the preference is none of the types shown, no
    // button is active.
    const isActive = account.profile_picture_preference === type;
    return html`
      <button type="button" class="pictureSource panel ${isActive ? "active" : ""}" data-source=${type}
        aria-pressed=${isActive}>${picture(thumbnail, name)} ${name}</button>`;
  };
  return html`
    <div class="pictureSources">
      ${model.hasFacebookConnected() ? source("facebook", "Facebook", account.fb_thumbnail) : nothing}
      ${model.hasEmail() ? source("gravatar", "Gravatar", account.has_setup_gravatar ? account.gravatar_thumbnail : "") : nothing}
      ${source("random_mouse", "Random Mouse", account.random_mouse_thumbnail)}
    </div>`;
}

/**
 * The two name fields share one mistake. The first shows its text and the second is only marked as
 * wrong, so that the message doesn't appear twice. The email address is fixed, with a button to
 * change it, only when the player has both an address and an account name. With an address but no
 * account name it is still an open field.
 */
const names = ({ model, mistakes }: PersonalInfo): TemplateResult => html`
  <div class="pair">
    ${textField({
      label: "Name",
      name: "first_name",
      autocomplete: "given-name",
      value: model.get("first_name"),
      mistake: mistakes.name,
    })}
    ${textField({
      label: "Last Name",
      name: "last_name",
      autocomplete: "family-name",
      value: model.get("last_name"),
      isWrong: Boolean(mistakes.name),
    })}
  </div>
  ${
    model.hasEmail() && model.hasAccountName()
      ? fixedField({
          label: "Email",
          name: "email",
          value: model.get("email"),
          class_name: "emailRow",
          button: { text: "Change", class_name: "green small" },
          mistake: mistakes.email,
        })
      : textField({
          label: "Email",
          name: "email",
          autocomplete: "email",
          value: model.get("email"),
          mistake: mistakes.email,
        })
  }`;

/**
 * The options come from the account along with the chosen values, so no list is kept here. Only
 * the gender can show a mistake. Timezone and offset are two separate choices, and neither is
 * derived from the other here.
 */
const whereabouts = ({ account, mistakes }: PersonalInfo): TemplateResult => html`
  <div class="pair">
    ${choice({
      label: "Gender",
      name: "gender",
      options: account.possible_gender,
      value: account.gender,
      mistake: mistakes.gender,
    })}
    ${choice({
      label: "Country",
      name: "country",
      options: account.possible_countries,
      value: account.user_selected_country,
    })}
  </div>
  ${choice({
    label: "Timezone",
    name: "timezone",
    options: account.possible_timezone,
    value: account.timezone,
  })}
  ${choice({
    label: "Timezone Offset",
    name: "timezone_offset",
    options: account.possible_timezone_offsets,
    value: account.timezone_offset,
  })}
  <hr>`;

/**
 * With an account name, the username is fixed and the password can only be changed by its button.
 * Without one, both are open fields, by which the player sets up a login. The password field is
 * called new_password, like its mistake, and never gets a value to start with.
 */
const login = ({ model, mistakes }: PersonalInfo): TemplateResult =>
  model.hasAccountName()
    ? html`
        ${fixedField({
          label: "Username",
          value: model.get("account_name"),
          mistake: mistakes.username,
        })}
        ${fixedField({
          label: "Password",
          button: { text: "Change", class_name: "changePasswordButton green small" },
        })}`
    : html`
        ${textField({
          label: "Username",
          name: "username",
          autocomplete: "username",
          mistake: mistakes.username,
        })}
        ${textField({
          label: "Password",
          name: "new_password",
          autocomplete: "new-password",
          mistake: mistakes.new_password,
        })}`;

/**
 * The text follows is_subscribed and the switch's lock follows can_subscribe, each on its own. A
 * player who can't subscribe sees the switch disabled and the reason beneath it.
 */
function newsletter(account: Account): TemplateResult {
  const isSubscribed = account.is_subscribed;
  const canSubscribe = account.can_subscribe;
  return html`
    <section class="card">
      ${switchRow({
        label: html`<h2>Newsletter</h2>`,
        isOn: isSubscribed,
        isDisabled: !canSubscribe,
        class_name: "newsletter",
      })}
      <p>${
        isSubscribed
          ? "You are subscribed to the newsletter and will receive updates about new content, features, and other game news!"
          : "Subscribe to the Zanderfell newsletter to receive updates about new content, features, and other game news!"
      }</p>
      ${canSubscribe ? nothing : html`<p class="mistake">Email address is required.</p>`}
    </section>`;
}

/**
 * Sums up the restrictions on the account in the caption of a link to the page about them.
 */
function standing(model: UserModel): TemplateResult {
  // Only the values are shown, not their keys: two entries give two lines. A missing record counts
  // as an empty one and leads to the good standing. The values are turned into strings before
  // markup gets them.
  const bans = Object.values(model.get("bans") ?? {});
  return html`
    <section class="card">
      ${linkRow({
        href: "#/settings/accountstatus",
        text: "Account Status",
        caption:
          bans.length > 0
            ? html`You have the following account restrictions:
                ${bans.map(ban => html`<br><b>•&nbsp;${markup(String(ban))}</b>`)}`
            : html`Your account is in <b class="good">good standing</b>.`,
      })}
    </section>`;
}

/**
 * Built once, when the module is loaded, so globals.gravatarLink has to be set before then. A
 * later change of the link wouldn't show.
 */
export const gravatarHint = html`Provide your Gravatar email address.<br>Don't have Gravatar?
  ${outsideLink(globals.gravatarLink, "Register here.")}`;

/**
 * Holds no values, so the one template serves each time the warning is shown.
 */
export const deletionWarning = html`Deleting your account will remove all personal data associated
  with your Zanderfell user.<br><br><b>This cannot be undone.</b><br><br>Requesting account deletion
  will direct you to the support page where you can contact us to initiate the deletion process.`;
